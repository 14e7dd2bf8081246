namespace Quenvell.Tests;

/// <summary>Wherever the player travels in the middle of something, no lesson is lost, and the quests go on.</summary>
public sealed class RovingPlayerTest
{
    private const int SecondsBetweenJourneys = 47;

    [Fact(Explicit = true)]
    public void Who_travels_all_the_time_gets_his_first_star_within_an_hour()
    {
        using var log = new RecordedLog();
        using var host = new HeadlessHost(log) { TicksEachPicture = 20 };
        using var play = new Playthrough(host, log, new GameOptions(), "") { Watched = Travel };
        play.Play("""
            begin
            follow story 3600
            expect lesson StarBuildTutorial = 1
            """);
        Assert.Empty(log.Warnings);
    }

    /// <summary>The arrows of the interface can be pressed whenever nothing else holds the player.</summary>
    private static void Travel(PlayView view)
    {
        if (view.Get<GameTime>().Tick % (SecondsBetweenJourneys * GameTime.TicksPerSecond) != 0) return;
        var isUp = view.Get<GameTime>().Elapsed % (2 * SecondsBetweenJourneys) < 1;
        if (view.FindPressable(isUp ? "NextLayerButton" : "PreviousLayerButton") is Button arrow) arrow.Click();
    }
}
