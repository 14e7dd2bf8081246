namespace Quenvell.Tests;

public sealed class WelcomeTest
{
    [Fact]
    public void Leaving_during_the_welcome_continues_after_the_known_part_and_pays_nothing_twice()
    {
        var leaving = new System.Text.StringBuilder();
        for (var seconds = 1; seconds < 18; seconds += 3) leaving.AppendLine($"begin\nlearn {seconds} or leave\nquit\nstart");

        Assert.Equal(Learn(""), Learn(leaving.ToString()));
    }

    [Fact]
    public void A_player_who_only_presses_the_signs_gets_to_the_quarks_while_the_guide_still_speaks()
    {
        using var game = new ScriptedGame();
        game.Play("""
            begin
            press Words
            until shown SpeechBubble within 5
            press Words
            until storage >= 15 within 4
            expect shown SpeechBubble
            """);
    }

    /// <summary>Returns the player's quarks after the lesson, including a reward that they haven't claimed.</summary>
    private static double Learn(string before)
    {
        using var game = new ScriptedGame();
        game.Watched = static view =>
        {
            if (view.Get<DialogueManager>().IsDone(DialogueTypeEnum.AfterIntroCompletion))
                Assert.Equal(0, view.Get<World>().Query<ReachPointComponentData>().Count);
        };

        game.Play(before + "begin\nlearn 60\nquit\nstart\nbegin\nexpect lesson WelcomeTutorial = 1\nexpect lessons = 0");

        var first = game.View.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest001Mission01)!;
        return game.View.Number("wallet Quark")
            + (first.IsClaimed ? 0 : game.View.Get<QuestManager>().RewardOf(first).Resources[ResourceTypeEnum.Quark]);
    }
}
