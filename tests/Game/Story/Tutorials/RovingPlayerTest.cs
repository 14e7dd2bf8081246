namespace Quenvell.Tests;

/// <summary>Wherever the player travels and whatever they open in the middle of something, no lesson is lost, and the quests continue.</summary>
[Collection(LongPlays.Name)]
public sealed class RovingPlayerTest
{
    private const int SecondsBetweenJourneys = 47;

    private static readonly string[] Buttons =
        ["QuestButton", "UpgradesButton", "ResourcesButton", "EpochBar", "ReturnButton", "StructuresButton", "SummaryButton", "MenuButton", "CloseButton"];

    [Fact(Explicit = true)]
    public void A_player_who_travels_all_the_time_gets_their_first_star_within_an_hour()
    {
        using var game = new ScriptedGame { Watched = Travel };
        game.Play("""
            begin
            follow story 3600
            expect lesson StarBuildTutorial = 1
            """);
    }

    [Fact(Explicit = true)]
    public void A_player_who_opens_everything_while_the_guide_speaks_makes_progress_as_well()
    {
        var chance = new SeededRandom(3);
        using var game = new ScriptedGame { Watched = view => Meddle(view, chance) };
        game.Play("""
            begin
            follow story 3600
            expect lesson StarBuildTutorial = 1
            """);
    }

    /// <summary>Presses random buttons, also while the guide waits for the player to close a window.</summary>
    private static void Meddle(PlayView view, SeededRandom chance)
    {
        if (view.Get<GameTime>().Tick % 50 != 0 || view.Get<ConversationInput>() is { IsTalking: false, IsWaiting: false }) return;
        if (view.FindPressable(Buttons[chance.Below(Buttons.Length)]) is Button button) button.Click();
    }

    /// <summary>Uses the arrows of the interface, which work whenever nothing else holds the player.</summary>
    private static void Travel(PlayView view)
    {
        if (view.Get<GameTime>().Tick % (SecondsBetweenJourneys * GameTime.TicksPerSecond) != 0) return;
        var isUp = view.Get<GameTime>().Elapsed % (2 * SecondsBetweenJourneys) < 1;
        if (view.FindPressable(isUp ? "NextLayerButton" : "PreviousLayerButton") is Button arrow) arrow.Click();
    }
}
