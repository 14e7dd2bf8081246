namespace Quenvell.Tests;

public sealed class WelcomeTest
{
    [Fact]
    public void Whoever_leaves_during_the_welcome_finds_it_at_its_beginning_and_learns_all_of_it()
    {
        using var log = new RecordedLog();
        using var host = new HeadlessHost(log) { TicksEachPicture = 20 };
        using var play = new Playthrough(host, log, new GameOptions(), "");
        var script = new System.Text.StringBuilder();
        for (var seconds = 1; seconds < 14; seconds += 3) script.AppendLine($"begin\nlearn {seconds} or leave\nexpect lesson WelcomeTutorial = 0\nquit\nstart");
        script.AppendLine("begin\nlearn 60\nexpect lesson WelcomeTutorial = 1\nexpect wallet Quark >= 30\nquit\nstart\nbegin\nexpect lessons = 0");

        play.Play(script.ToString());

        Assert.Empty(log.Warnings);
    }
}
