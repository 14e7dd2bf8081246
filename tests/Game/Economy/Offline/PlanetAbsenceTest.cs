namespace Quenvell.Tests;

/// <summary>Absences must include the production of features.</summary>
public sealed class PlanetAbsenceTest
{
    [Fact]
    public void A_planet_works_on_while_the_player_is_away_and_the_report_says_so()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        var planet = player.Finish();
        var cycle = Assert.Single(player.Production.GetCycles());
        foreach (var (resource, amount) in cycle.Cost) game.Pay(resource, 100 * amount);
        game.Load(SceneTypeEnum.UI);
        game.Play(1);

        // Three hours count, including the rest of the first cycle.
        game.Restart(TimeSpan.FromHours(5));
        game.Load(SceneTypeEnum.UI);
        game.Tick(30);
        var (made, yield) = cycle.Yield.First();
        Assert.Equal(Math.Floor(3 * 3600 / cycle.Seconds) * yield, game.Owned(made));
        Assert.True(game.FindWindow(WindowTypeEnum.OfflineRewardsWindow).IsOpen);
        Assert.NotNull(game.Get<TimeManager>().GetTimeDataByGUIDAndCompletedActionType(planet.UID, player.Production.CycleTimer));
    }

    [Fact]
    public void A_planet_that_is_finished_during_an_absence_produces_from_then_on()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        for (var i = 0; i < 4; i++)
        {
            game.Pay(ResourceTypeEnum.Quark, 100_000);
            game.Pay(ResourceTypeEnum.Tachyon, 10);
            game.Do(() => game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.OfflineTimeInMinutes));
        }

        game.Pay(ResourceTypeEnum.Nucleon, 100);
        player.Build(StructureTypeEnum.PlanetGas1);
        var (nucleons, hydrogen) = (game.Owned(ResourceTypeEnum.Nucleon), game.Owned(ResourceTypeEnum.Hydrogen));

        // The planet is finished after 40 minutes. Then there are eight cycles of half an hour, of which the first is free.
        game.Restart(TimeSpan.FromHours(5) - TimeSpan.FromMinutes(10));
        game.Load(SceneTypeEnum.UI);
        game.Tick(30);
        var size = game.Get<PlanetsSO>().Planets[StructureTypeEnum.PlanetGas1].PlanetElementData[0];
        var (made, used) = (size.ResourcesProduction[ResourceTypeEnum.Hydrogen], size.ResourcesRequired[ResourceTypeEnum.Nucleon]);
        Assert.Equal((8 * made, -7 * used), (game.Owned(ResourceTypeEnum.Hydrogen) - hydrogen, game.Owned(ResourceTypeEnum.Nucleon) - nucleons));
    }
}
