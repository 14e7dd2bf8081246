namespace Quenvell.Tests;

public sealed class EveryWindowTest
{
    /// <summary>Opens each window of the game and looks for cut texts, overlaps and buttons too small to hit.</summary>
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1600, 900)]
    [InlineData(2560, 1440)]
    [InlineData(1280, 1024)]
    public void Can_be_read_and_used_on_every_screen(int width, int height)
    {
        using var shown = new ShownInterface();
        shown.Game.Host.Stage.Screen = new Vector2(width, height);
        foreach (var window in shown.Game.Get<WindowsModel>().Windows.ToArray())
        {
            shown.Open(window.WindowType);
            Assert.Equal((window.WindowType, ""), (window.WindowType, string.Join("; ", CanvasCheck.Find((Widget)window.Object))));
            shown.Signal(new CloseAllWindowsSignal());
        }

        Assert.Empty(shown.Game.Log.Warnings);
    }
}
