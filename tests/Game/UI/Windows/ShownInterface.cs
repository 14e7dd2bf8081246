namespace Quenvell.Tests;

/// <summary>The game with its interface, for tests that open windows and press buttons like a player.</summary>
public sealed class ShownInterface : IDisposable
{
    public ShownInterface(params object[] installers)
    {
        Game = new PlayedGame(installers);
        Game.Load(SceneTypeEnum.UI);
    }

    public PlayedGame Game { get; }

    /// <summary>Closes the game and starts it again.</summary>
    public void Restart()
    {
        Game.Restart();
        Game.Load(SceneTypeEnum.UI);
    }

    public void Open(WindowTypeEnum window) => Signal(WindowSignal.Open(window));

    /// <summary>Fires the signal and plays until a new window is in place.</summary>
    public void Signal<T>(T signal)
    {
        Game.Fire(signal);
        Game.Tick(20);
    }

    public bool IsOpen(WindowTypeEnum window) => Game.FindWindow(window).IsOpen;

    public T Find<T>(WindowTypeEnum window, string name) where T : SceneObject => (T)Game.FindWindow(window).Object.Find(name)!;

    public void Press(Widget widget) => Game.Press(widget);

    public void Type(Key key) => Game.Type(key);

    public void Dispose() => Game.Dispose();
}
