namespace Quenvell.Tests;

/// <summary>The game with its interface, for tests that open windows and press buttons as a player does.</summary>
public sealed class ShownInterface : IDisposable
{
    public ShownInterface(params object[] installers)
    {
        Game = new PlayedGame(installers);
        Load();
    }

    public PlayedGame Game { get; }

    /// <summary>Closes the game and starts it again.</summary>
    public void Restart()
    {
        Game.Restart();
        Load();
    }

    public void Open(WindowTypeEnum window) => Signal(new WindowSignal { WindowType = window, State = true });

    /// <summary>Fires it, and plays until a newly opened window is in place.</summary>
    public void Signal<T>(T signal)
    {
        Game.Fire(signal);
        Game.Tick(20);
    }

    public bool IsOpen(WindowTypeEnum window) => Game.Get<WindowsModel>().GetWindow(window)!.IsOpen;

    public T Find<T>(WindowTypeEnum window, string name) where T : SceneObject => (T)Game.Get<WindowsModel>().GetWindow(window)!.Object.Find(name)!;

    /// <summary>Presses what is seen at its middle, and lets the game react.</summary>
    public void Press(Widget widget)
    {
        var middle = widget.ScreenBox.Centre;
        Game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, middle));
        Game.Host.Give(new InputEvent(InputEventKind.PointerUp, Key.MouseLeft, middle));
        Game.Tick(2);
    }

    public void Type(Key key)
    {
        Game.Host.Give(new InputEvent(InputEventKind.KeyDown, key));
        Game.Tick(2);
    }

    public void Dispose() => Game.Dispose();

    private void Load()
    {
        Game.Do(() => Game.Get<Waits>().Start(() => Game.Get<Scenes>().Load(nameof(SceneTypeEnum.UI))));
        Game.PlayUntil(() => Game.Get<Scenes>().IsLoaded(nameof(SceneTypeEnum.UI)));
    }
}
