using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class ProducerAbsenceTest
{
    [Theory]
    // The running cycle ends after 30 s and is paid. The remaining 570 s are enough for nine and a half more.
    [InlineData(60, 10, 600, 1000, 10, 90, 30)]
    // The wallet covers four cycles, so the fifth waits.
    [InlineData(60, 10, 600, 40, 5, 40, -1)]
    // No whole cycle fits into the rest, but the next one is already running.
    [InlineData(600, 10, 690, 1000, 1, 0, 480)]
    // A cycle needs its price.
    [InlineData(600, 10, 690, 9, 1, 0, -1)]
    // Three hours count, however long the player is away.
    [InlineData(60, 0, 36_000, 0, 180, 0, 30)]
    public void Cycles_go_on_as_far_as_time_and_wallet_reach(double seconds, int cost, double away, int owned, int made, int spent, double next)
    {
        using var played = new PlayedMills(new Mill("mill", seconds, Hydrogen, cost));
        played.Begin("mill", 30);
        played.Own(owned);
        played.Away(away);
        Assert.Equal((made, owned - spent), (played.Game.Owned(Iron), played.Game.Owned(Hydrogen)));
        Assert.Equal(next, played.Left("mill"), 2d);
    }

    [Fact]
    public void A_cycle_that_began_in_an_absence_counts_from_its_beginning()
    {
        using var played = new PlayedMills(new Mill("mill", 600, Hydrogen, 0));
        played.Begin("mill", 30);
        played.Away(690);
        Assert.Equal(120 / 600d, played.Game.Get<TimeManager>().RequestCurrentDurationRatio("mill", CompletedActionTypeEnum.PlanetProduction), 0.01);

        // The cycle ends after 480 s of the next absence. The one after it still needs 80 s.
        played.Away(1000);
        Assert.Equal(2, played.Game.Owned(Iron));
        Assert.Equal(80, played.Left("mill"), 4d);

        played.Game.LetPass(TimeSpan.FromSeconds(90));
        played.Game.Tick(3);
        Assert.Equal(3, played.Game.Owned(Iron));
    }

    [Fact]
    public void An_idle_producer_is_not_paid_for_its_idle_time()
    {
        using var played = new PlayedMills(new Mill("mill", 60, Hydrogen, 10));
        played.Own(10);
        played.Game.Tick(3);
        played.Game.LetPass(TimeSpan.FromHours(1));
        played.Own(1000);
        played.Away(600);
        Assert.Equal(11, played.Game.Owned(Iron));
    }

    [Fact]
    public void Two_producers_cannot_spend_the_same_resources()
    {
        using var played = new PlayedMills(new Mill("first", 60, Hydrogen, 10), new Mill("second", 60, Hydrogen, 10));
        played.Own(35);
        played.Away(700);
        Assert.Equal((3, 5), (played.Game.Owned(Iron), played.Game.Owned(Hydrogen)));
    }
}
