using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class OfflineRatesTest
{
    /// <summary>The mill makes one iron per second from five hydrogen.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(9_000, -2.5, 0.5)]
    [InlineData(1_000_000, -5, 1)]
    public void Producers_do_not_work_without_their_supplies(int hydrogen, double used, double made)
    {
        using var game = new PlayedGame(new TestBindings(static bind => bind.Given<IProducers>(new Mills(new Mill("mill", 1, Hydrogen, 5)))));
        game.Pay(Hydrogen, hydrogen);
        var rates = game.Get<OfflineMediator>().EvaluateOnlineNetGlobal();
        Assert.Equal((used, made), (Math.Round(rates.GetValueOrDefault(Hydrogen), 3), Math.Round(rates.GetValueOrDefault(Iron), 3)));
        Assert.False(game.Get<PlanetSources>().IsComing(Hydrogen, 1_000)); // Producers that use it up don't bring any.
    }

    /// <summary>The mill makes one iron per hour and started 40 minutes ago.</summary>
    [Theory]
    [InlineData(1, 20)]
    [InlineData(3, 140)]
    public void The_forecast_counts_the_part_of_a_cycle_that_has_passed(int missing, int minutes)
    {
        using var mills = new PlayedMills(new Mill("mill", 3600));
        mills.Begin("mill", secondsAgo: 2400);
        Assert.Equal(minutes, mills.Game.Get<ExpectedIncome>().SecondsTo(Iron, missing) / 60, 0.1);
        Assert.Equal(double.PositiveInfinity, mills.Game.Get<ExpectedIncome>().SecondsTo(Nickel, missing));
    }

    [Fact]
    public void Only_what_reaches_the_wallet_counts_and_asking_changes_nothing()
    {
        using var built = new BuiltGravitons();
        var game = built.Game;
        var field = game.FindField(HotSpotFieldTypeEnum.Gravity);
        built.Build(field.Place, field.OwnerUID);
        var rates = game.Get<OfflineMediator>();
        Assert.Empty(rates.EvaluateOnlineGrossGlobal());

        built.BuildString(field.OwnerUID);
        var owned = game.Owned(Quark);
        var timers = game.Get<TimeManager>().TimeDataList.Count;
        // Twenty with each beat, and a quarter of that during an absence.
        Assert.Equal(20 / 90d, rates.EvaluateOnlineNetGlobal()[Quark], 0.0001);
        Assert.Equal(5 / 90d, rates.EvaluateOfflineNetGlobal()[Quark], 0.0001);
        Assert.Equal((owned, timers), (game.Owned(Quark), game.Get<TimeManager>().TimeDataList.Count));

        // Promises must use the rate of absences, so that they don't come too early.
        var next = game.Get<Promises>().FindDue(3).First(static promise => promise.Kind == PromiseKindEnum.Upgrade);
        var price = game.Get<UpgradesManager>().Levels(UpgradeTypeEnum.StorageCapacity).QuarkCostAfter(0);
        Assert.Equal(("More storage", (price - owned) * 90 / 5d), (next.Name, next.SecondsLeft));
    }
}
