/*
 * Plays the intro from a fresh start: its pictures, the button that leads into the game, and the
 * links in the privacy text. `Pictures` and `Proceed` give null until their part of the scene is
 * there, so the tests wait on them with `PlayUntil` before they press anything. Restarting in the
 * middle checks what the game remembers between two runs. `PressLink` finds a link by trying
 * points on the screen, as the text offers no widget for it.
 */
namespace Quenvell.Tests;

public sealed class IntroTest
{
    [Fact]
    public void A_new_player_sees_the_intro_once_and_gets_into_the_game_with_the_mouse()
    {
        using var game = PlayedGame.FromStart();
        // The listeners must be there before the game plays on, or a signal fired early would be
        // missed.
        var (completed, skipped) = (game.Listen<IntroCompletionSignal>(), game.Listen<IntroSkipSignal>());
        game.PlayUntil(() => Proceed(game) is not null);
        Assert.Empty(completed);
        game.Play(0.5);
        game.Press(Proceed(game)!);
        game.PlayUntil(() => game.IsInWorld);
        Assert.Equal((1, 0), (completed.Count, skipped.Count));
        Assert.True(game.Get<CanvasPointer>().Enabled);
        Assert.False(game.IsLoaded(SceneTypeEnum.Intro));

        game.Restart();
        // Listens anew after the restart. This time the game reaches the world with nothing
        // pressed, and the skip signal comes once.
        skipped = game.Listen<IntroSkipSignal>();
        game.PlayUntil(() => game.IsInWorld);
        Assert.Single(skipped);
        Assert.Empty(game.Log.Warnings);
    }

    [Fact]
    public void Closing_the_game_in_the_intro_continues_with_the_same_picture()
    {
        using var game = PlayedGame.FromStart();
        // Each round restarts during its picture, and the next round waits for the one after it.
        // Exactly one step may be enabled each time, so a picture left on after the restart would
        // fail the test.
        foreach (var step in new[] { "Step01", "Step02", "Step03" })
        {
            game.PlayUntil(() => Pictures(game)?.Find(step) is { ActiveInTree: true });
            Assert.Single(Pictures(game)!.GetAllInChildren<IntroStep>(), static shown => shown.IsEnabled);
            game.Play(1);
            game.Restart();
        }

        // The same once more for the end of the intro: after a restart, the button must come back
        // and still work.
        game.PlayUntil(() => Proceed(game) is not null);
        game.Restart();
        game.PlayUntil(() => Proceed(game) is not null);
        game.Play(0.5);
        game.Press(Proceed(game)!);
        game.PlayUntil(() => game.IsInWorld);
        Assert.Empty(game.Log.Warnings);
    }

    [Fact]
    public void The_links_open_a_page_or_a_text_of_the_games_own()
    {
        const string Address = "https://quenvell.example/terms";
        using var game = PlayedGame.FromStart(new TestBindings(static bind => bind.Given(new PrivacyPolicySettings
        {
            Links = new()
            {
                ["QuenvellPrivacyPolicy"] = new PolicyPage { Text = "It stays on this machine." },
                ["GooglePrivacyPolicy"] = new PolicyPage { Address = Address },
            },
        })));
        game.PlayUntil(() => Proceed(game) is not null);
        var text = Pictures(game)!.Find<Label>("PrivacyPolicyText");
        var agreement = text.Text;

        // The first link has a text of its own, which replaces the agreement in the same label;
        // the last has only an address, which is handed to the host.
        PressLink(game, text, last: false);
        Assert.Contains("stays on this machine", text.Text, StringComparison.Ordinal);
        Assert.Empty(CanvasCheck.Find(Pictures(game)!.Find<Widget>("PrivacyPolicyWindowContainer")));
        // While the policy text is open, the button leads back to the agreement and not on into
        // the game.
        game.Press(Proceed(game)!);
        Assert.Equal(agreement, text.Text);

        PressLink(game, text, last: true);
        Assert.Equal(Address, game.Host.OpenedLink);
        Assert.NotNull(Proceed(game));
    }

    private static SceneObject? Pictures(PlayedGame game) => game.Get<Scenes>().Find(nameof(SceneTypeEnum.Intro))?.Find("Pictures");

    /// <summary>
    /// A button that exists but is hidden counts as null, so waiting for it means waiting until the
    /// player could see it.
    /// </summary>
    private static Button? Proceed(PlayedGame game) => Pictures(game)?.Find<Button>("ProceedButton") is { ActiveInTree: true } button ? button : null;

    /// <summary>Clicks on the first or the last point of the text that can be pressed. Only links can.</summary>
    private static void PressLink(PlayedGame game, Label text, bool last)
    {
        const int Step = 4;
        // Lays a grid over the label, row by row from its position: a box of 40 by 20 gives 10 by
        // 5 points. A link smaller than a step could slip through.
        var box = text.ScreenBox;
        var points = from y in Enumerable.Range(0, (int)box.Height / Step)
                     from x in Enumerable.Range(0, (int)box.Width / Step)
                     select box.Position + new Vector2(x, y) * Step;
        // Takes the first point where the label itself is the topmost hit. Reversing the grid
        // finds the last link instead, and `First` throws if no point hits.
        game.Click((last ? points.Reverse() : points).First(point => game.Get<CanvasPointer>().HitsAt(point) is [var hit, ..] && hit == text));
    }
}
