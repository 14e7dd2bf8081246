namespace Quenvell.Tests;

public sealed class ProductionTest
{
    [Fact]
    public void Jobs_run_side_by_side_and_each_pays_once_over_any_restart()
    {
        using var game = new PlayedGame();
        game.Pay(ResourceTypeEnum.Hydrogen, 300);
        Assert.Equal((true, true, false), (Start(30), Start(30), Start(30)));
        Assert.Equal(60, game.Owned(ResourceTypeEnum.Hydrogen));

        game.Tick();
        game.Restart(TimeSpan.FromSeconds(10));
        game.Tick(3);
        Assert.Equal((2, 0), (game.Get<ProductionManager>().ProductionDataList.Count, game.Owned(ResourceTypeEnum.Helium)));
        game.Restart(TimeSpan.FromSeconds(30));
        game.Tick(3);
        game.Restart();
        game.Tick(3);
        Assert.Equal((0, 60), (game.Get<ProductionManager>().ProductionDataList.Count, game.Owned(ResourceTypeEnum.Helium)));

        bool Start(int portions)
        {
            var isStarted = false;
            var helium = game.Get<ProductionBlueprintsSO>().Productions.Find(static recipe => recipe.DisplayName == "Helium")!;
            game.Do(() => isStarted = game.Get<ProductionManager>().TryStart(helium, portions));
            return isStarted;
        }
    }
}
