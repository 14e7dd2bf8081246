namespace Quenvell.Tests;

/// <summary>What a test says to show scenes and single content files, and to press what is in them.</summary>
internal static class PlayedScenes
{
    public static void Load(this PlayedGame game, SceneTypeEnum scene)
    {
        game.Do(() => game.Get<Waits>().Start(() => game.Get<SceneSwitcher>().Load(scene)));
        game.PlayUntil(() => game.IsLoaded(scene));
    }

    public static bool IsLoaded(this PlayedGame game, SceneTypeEnum scene) => game.Get<Scenes>().IsLoaded(scene.ToString());

    /// <summary>The top of a loaded scene.</summary>
    public static SceneObject Scene(this PlayedGame game, SceneTypeEnum scene) => game.Get<Scenes>().Find(scene.ToString())!;

    /// <summary>For a game without its scenes: what the camera needs is there.</summary>
    public static void ShowThroughCamera(this PlayedGame game)
    {
        var camera = new Camera();
        game.Fire(new InitializeMainCameraSignal { MainCamera = camera, VirtualCamera = new CameraRig(camera) });
    }

    /// <summary>What a content file makes: the object at its top, or a component of that.</summary>
    public static T Make<T>(this PlayedGame game, string file, SceneObject? parent = null) where T : class
    {
        T? made = null;
        game.Do(() => made = game.Get<Templates>().Create<T>(file, parent ?? game.Get<Scenes>().Root));
        return made!;
    }

    /// <summary>Presses what is seen at its middle, and lets the game react.</summary>
    public static void Press(this PlayedGame game, Widget widget)
    {
        var middle = widget.ScreenBox.Centre;
        game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, middle));
        game.Host.Give(new InputEvent(InputEventKind.PointerUp, Key.MouseLeft, middle));
        game.Tick(2);
    }

    /// <summary>Listens to a transmission until the present is there, and takes it.</summary>
    public static void HearOut(this PlayedGame game)
    {
        var present = game.Get<Scenes>().Root.Find("Transmission")!.Find<Button>("TakeButton");
        game.PlayUntil(() => present.Active);
        game.Do(present.Click);
        game.Tick(2);
    }
}
