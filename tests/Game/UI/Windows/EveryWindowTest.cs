namespace Quenvell.Tests;

public sealed class EveryWindowTest
{
    private static readonly Vector2[] Screens = [new(800, 450), new(960, 540), new(1280, 720), new(1600, 900), new(2560, 1440), new(1280, 1024)];

    /// <summary>Opens each window of the game and looks for cut texts, overlaps and buttons too small to hit.</summary>
    [Fact]
    public void Can_be_read_and_used_on_every_screen()
    {
        using var shown = new ShownInterface();
        var findings = new List<string>();
        foreach (var window in shown.Game.Get<WindowsModel>().Windows.ToArray())
        {
            shown.Signal(new CloseAllWindowsSignal());
            shown.Open(window.WindowType);
            foreach (var screen in Screens)
            {
                shown.Game.Host.Stage.Screen = screen;
                shown.Game.Tick(2);
                findings.AddRange(CanvasCheck.Find((Widget)window.Object).Select(finding => $"{window.WindowType} at {screen}: {finding}"));
            }
        }

        Assert.Empty(findings);
        Assert.Empty(shown.Game.Log.Warnings);
    }
}
