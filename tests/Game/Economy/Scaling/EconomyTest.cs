namespace Quenvell.Tests;

public sealed class EconomyTest : IDisposable
{
    private readonly PlayedGame _game = new();

    private EconomyMediator Economy => _game.Get<EconomyMediator>();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(279.9f, 100, 100)]
    [InlineData(280, 100, 100)]
    [InlineData(5390, 775, 556)]
    [InlineData(10500, 1000, 1000)]
    [InlineData(30000, 1000, 1000)] // Upgrades must not get cheaper beyond the last distance in the table.
    public void Prices_grow_with_the_distance(float radius, float upgrade, float automation)
    {
        Assert.Equal(upgrade, Economy.GetBasicScaleValue(100, radius), 0.01f);
        Assert.Equal(automation, Economy.GetAutomationScaleValue(100, radius), 0.01f);
    }

    [Fact]
    public void Rewards_grow_with_the_level()
    {
        Assert.Equal(10, Economy.GetLevelScaleValue(10));
        _game.Fire(new ExperienceSignal { Experience = _game.Get<LevelProgressSO>().LevelRequirements[0] });
        Assert.Equal(10.2778f, Economy.GetLevelScaleValue(10), 0.001f);
        _game.Fire(new ExperienceSignal { Experience = int.MaxValue });
        Assert.InRange(Economy.GetLevelScaleValue(10), 100, 2000); // The value keeps growing beyond the level where it has grown tenfold.
    }
}
