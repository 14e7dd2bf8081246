namespace Quenvell.Tests;

/// <summary>What the features have does take part in absences.</summary>
public sealed class PlanetAbsenceTest
{
    [Fact]
    public void A_planet_works_on_while_the_player_is_away_and_he_reads_of_it()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        var planet = player.Finish();
        var cycle = Assert.Single(player.Planets.GetCycles());
        foreach (var (resource, amount) in cycle.Cost) game.Pay(resource, 100 * amount);
        game.Load(SceneTypeEnum.UI);
        game.Play(1);

        // An hour counts, of which the first cycle takes its part.
        game.Restart(TimeSpan.FromHours(3));
        game.Load(SceneTypeEnum.UI);
        game.Tick(30);
        var (made, yield) = cycle.Yield.First();
        Assert.Equal(Math.Floor(3600 / cycle.Seconds) * yield, game.Owned(made));
        Assert.True(game.Get<WindowsModel>().GetWindow(WindowTypeEnum.OfflineRewardsWindow)!.IsOpen);
        Assert.NotNull(game.Get<TimeManager>().GetTimeDataByGUIDAndCompletedActionType(planet.UID, player.Planets.CycleTimer));
    }

    [Fact]
    public void A_planet_that_is_ready_meanwhile_works_from_then_on_and_is_named()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        var planet = player.Build();
        game.Load(SceneTypeEnum.UI);
        game.Play(1);

        var (category, type) = (player.Planets.GetCategory(planet)!, game.Get<PlanetsSO>().Planets[planet.StructureType]);
        game.Restart(TimeSpan.FromSeconds(category.BuildTime + 1.5 * type.ProductionTime));
        game.Load(SceneTypeEnum.UI);
        game.Tick(30);
        var (made, yield) = category.ResourcesProduction.First();
        Assert.Equal(yield, game.Owned(made));
        var window = game.Get<WindowsModel>().GetWindow(WindowTypeEnum.OfflineRewardsWindow)!.Object;
        Assert.Contains(window.GetAllInChildren<Section>(), section => section.Object.Find<Label>("Note").Text == $"New: {player.Planets.GetFullName(planet)}");
    }
}
