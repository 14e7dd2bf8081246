namespace Quenvell.Tests;

/// <summary>Loads scenes and single content files, and presses their buttons.</summary>
internal static class PlayedScenes
{
    public static void Load(this PlayedGame game, SceneTypeEnum scene)
    {
        game.Do(() => game.Get<Waits>().Start(() => game.Get<SceneSwitcher>().Load(scene)));
        game.PlayUntil(() => game.IsLoaded(scene));
    }

    public static bool IsLoaded(this PlayedGame game, SceneTypeEnum scene) => game.Get<Scenes>().IsLoaded(scene.ToString());

    /// <summary>Whether the scene is loaded and no longer hidden by the loading screen.</summary>
    public static bool IsShown(this PlayedGame game, SceneTypeEnum scene) => game.IsLoaded(scene) && !game.IsLoaded(SceneTypeEnum.LoadingScreen);

    /// <summary>Whether nothing keeps the player from flying and gathering, for example after a visit to another scene.</summary>
    public static bool IsPlayable(this PlayedGame game)
    {
        var hud = game.Scene(SceneTypeEnum.UI);
        return hud.Find("Left")!.ActiveInTree && hud.Find("Right")!.ActiveInTree && !game.Host.Stage.Main!.IsAlone
            && !game.Get<GameInputModel>().IsBlocked && !game.Get<PlayerStorageManager>().BlockResourceGameInteractions;
    }

    /// <summary>Returns the root object of a loaded scene.</summary>
    public static SceneObject Scene(this PlayedGame game, SceneTypeEnum scene) => game.Get<Scenes>().Find(scene.ToString())!;

    public static Window FindWindow(this PlayedGame game, WindowTypeEnum type) => game.Get<WindowsModel>().GetWindow(type)!;

    /// <summary>Provides the camera for a game without scenes.</summary>
    public static void ShowThroughCamera(this PlayedGame game)
    {
        var camera = new Camera();
        game.Fire(new InitializeMainCameraSignal { MainCamera = camera, VirtualCamera = new CameraRig(camera) });
    }

    /// <summary>Creates the root object of a content file, or one of its components.</summary>
    public static T Make<T>(this PlayedGame game, string file, SceneObject? parent = null) where T : class
    {
        T? made = null;
        game.Do(() => made = game.Get<Templates>().Create<T>(file, parent ?? game.Get<Scenes>().Root));
        return made!;
    }

    /// <summary>Clicks on the middle of the widget and lets the game react.</summary>
    public static void Press(this PlayedGame game, Widget widget) => game.Click(widget.ScreenBox.Centre);

    /// <summary>Clicks on a point of the screen and lets the game react.</summary>
    public static void Click(this PlayedGame game, Vector2 point)
    {
        game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, point));
        game.Host.Give(new InputEvent(InputEventKind.PointerUp, Key.MouseLeft, point));
        game.Tick(3);
    }

    /// <summary>Presses and releases a key.</summary>
    public static void Type(this PlayedGame game, Key key)
    {
        game.Host.Give(new InputEvent(InputEventKind.KeyDown, key));
        game.Tick(2);
        game.Host.Give(new InputEvent(InputEventKind.KeyUp, key));
        game.Tick(2);
    }

    /// <summary>Waits for the end of the transmission.</summary>
    public static void HearOut(this PlayedGame game)
    {
        Assert.NotNull(game.Get<Scenes>().Root.Find("Transmission"));
        game.PlayUntil(() => game.Get<Scenes>().Root.Find("Transmission") is null);
        game.Tick(2);
    }
}
