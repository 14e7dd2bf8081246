using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class OfflineRatesTest
{
    [Theory]
    [InlineData(-80, 100, 0, 0, 20, 0, 0)]
    [InlineData(20, 100, 50, 40, 100, 40, 10)]
    [InlineData(0, 5, -3, 40, 5, 38, 10)]
    public void Gluon_fields_make_no_more_than_their_supplies_allow(
        double quarks, double nucleons, double electrons, double hydrogen, double nucleonsLeft, double hydrogenLeft, double heliumLeft)
    {
        var income = new Dictionary<ResourceTypeEnum, double> { [Quark] = quarks, [Nucleon] = nucleons };
        if (hydrogen > 0) (income[Electron], income[Hydrogen], income[Helium]) = (electrons, hydrogen, 10);
        OfflineRates.LimitToSupplies(income);
        Assert.Equal((nucleonsLeft, hydrogenLeft, heliumLeft), (income[Nucleon], income.GetValueOrDefault(Hydrogen), income.GetValueOrDefault(Helium)));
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
        var (owned, timers) = (game.Owned(Quark), game.Get<TimeManager>().TimeDataList.Count);
        // Twenty with each beat, and a quarter of that during an absence.
        Assert.Equal(20 / 90d, rates.EvaluateOnlineNetGlobal()[Quark], 0.0001);
        Assert.Equal(5 / 90d, rates.EvaluateOfflineNetGlobal()[Quark], 0.0001);
        Assert.Equal((owned, timers), (game.Owned(Quark), game.Get<TimeManager>().TimeDataList.Count));
    }
}
