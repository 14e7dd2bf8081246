namespace Quenvell.Tests;

/// <summary>Wherever the player travels, no lesson is lost, and the quests continue.</summary>
[Collection(LongPlays.Name)]
public sealed class RovingPlayerTest
{
    private const int SecondsBetweenJourneys = 47;

    [Fact(Explicit = true)]
    public void A_player_who_travels_all_the_time_gets_their_first_star_within_an_hour()
    {
        using var game = new ScriptedGame { Watched = Travel };
        game.Play("""
            begin
            follow story 3600
            expect lesson StarLifeTutorial = 1
            """);
    }

    /// <summary>Uses the arrows of the interface, which work whenever nothing else holds the player.</summary>
    private static void Travel(PlayView view)
    {
        if (view.Get<GameTime>().Tick % (SecondsBetweenJourneys * GameTime.TicksPerSecond) != 0) return;
        var isUp = view.Get<GameTime>().Elapsed % (2 * SecondsBetweenJourneys) < 1;
        if (view.FindPressable(isUp ? "NextLayerButton" : "PreviousLayerButton") is Button arrow) arrow.Click();
    }
}
