/*
 * Opens the windows of a ThirdWeekGame and checks them in two ways: whether the layout holds on
 * each tab and screen size, and whether Escape has the same effect as the window's own closing
 * button. Both tests give a window 20 ticks after opening before they look at it. The layout test
 * gathers its findings and reports them together, while the Escape test stops at the first window
 * that differs.
 */
using Quenvell.Screens;

namespace Quenvell.Tests;

public sealed class EveryWindowTest
{
    private static readonly Vector2[] Screens = [new(800, 450), new(1280, 720), new(1280, 1024), new(1920, 1080), new(2560, 1080), new(3840, 2160)];
    /// <summary>
    /// The order matters: the first name with a visible button wins, so an active CloseButton is
    /// pressed even if the window also has a ClaimButton.
    /// </summary>
    private static readonly string[] ClosingButtons = ["CloseButton", "ExitButton", "CancelButton", "ClaimButton", "Button"];

    /// <summary>Opens every window in the game of an advanced player, and looks for cut texts, overlaps and buttons that are too small.</summary>
    [Fact]
    public void Every_window_can_be_read_and_used_on_every_screen()
    {
        using var game = ThirdWeekGame.Grow();
        var findings = new List<string>();
        foreach (var window in game.Get<WindowsModel>().Windows.ToArray())
        {
            game.Do(() => game.Get<WindowOpenings>().Open(window.WindowType));
            game.Tick(20);
            var tabs = window.Object.GetInChildren<TabBar>();
            // A window without a tab bar still gets one pass, because the count falls back to 1
            // and Select is then skipped.
            for (var tab = 0; tab < (tabs?.Object.Children.Count ?? 1); tab++)
            {
                game.Do(() => tabs?.Select(tab));
                foreach (var screen in Screens)
                {
                    game.Host.Stage.Screen = screen;
                    game.Tick(2);
                    findings.AddRange(CanvasCheck.Find(window.Widget).Select(finding => $"{window.WindowType}, page {tab}, at {screen}: {finding}"));
                }
            }
        }

        Assert.True(findings.Count == 0, string.Join('\n', findings));
        Assert.Empty(game.Log.Warnings);
    }

    [Fact]
    public void Escape_leaves_what_the_own_button_of_the_window_leaves()
    {
        using var game = ThirdWeekGame.Grow();
        var gains = game.Listen<ExperienceSignal>();
        var closed = 0;
        foreach (var window in game.Get<WindowsModel>().Windows.ToArray())
        {
            // The button closes the window first and Escape second, each after a fresh opening.
            // WindowType stands on both sides only to name the window when the check fails.
            Assert.Equal((window.WindowType, Close(isByKey: false)), (window.WindowType, Close(isByKey: true)));

            string? Close(bool isByKey)
            {
                game.Do(() => game.Get<WindowOpenings>().Open(window.WindowType));
                game.Tick(20);
                gains.Clear();
                var button = ClosingButtons.Select(name => window.Object.Find(name)).OfType<Button>().FirstOrDefault(static button => button.ActiveInTree);
                // With no visible closing button both calls return null, so the window passes
                // without being counted.
                if (button is null) return null;
                if (isByKey) game.Type(Key.Escape);
                else game.Press(button);
                game.Play(1);
                closed++;
                return $"{window.IsOpen}, {gains.Sum(static gain => gain.Experience)} XP, {game.Get<PlayerHolds>()}";
            }
        }

        // A window is counted once for the button and once for Escape, so 90 closings stand for 45
        // windows.
        Assert.True(closed > 90, $"only {closed / 2} windows");
    }
}
