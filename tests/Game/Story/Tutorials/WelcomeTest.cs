namespace Quenvell.Tests;

public sealed class WelcomeTest
{
    [Fact]
    public void A_player_who_leaves_the_first_lesson_again_and_again_finishes_it_with_its_reward_in_a_universe_of_particles()
    {
        var leaving = new System.Text.StringBuilder();
        for (var seconds = 1; seconds < 18; seconds += 3) leaving.AppendLine($"begin\nlearn {seconds} or leave\nquit\nstart");
        using var game = new ScriptedGame();
        game.Play(leaving + "begin\nlearn 60\nexpect lesson WelcomeTutorial = 1\nwait 3\nfly to particles 10\nexpect storage >= 1");
        Assert.True(game.View.Get<QuestMediator>().IsClaimed(MissionIDTypeEnum.Quest001Mission01));
    }
}
