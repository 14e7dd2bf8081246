namespace Quenvell.Tests;

public sealed class HealingStructureTest : IDisposable
{
    private readonly PlayerInWorld _player = new();

    private PlayedGame Game => _player.Game;

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData(true, 10, 7, 7, 1)]
    [InlineData(true, 10, 100, 0, 80)]
    [InlineData(true, 0, 100, 0, 100)]
    [InlineData(true, 10, 1, 10, 1)]
    [InlineData(false, 10, 100, 10, 0)] // The site uses the resources instead.
    public void The_med_pod_sells_health_as_far_as_the_wallet_reaches(bool isBuilt, int hurt, int wallet, int hurtThen, int walletThen)
    {
        if (isBuilt) Game.Build(StructureTypeEnum.HealingStructure);
        Game.Show(LayerTypeEnum.Atom);
        Game.Fire(new ChangePlayerHealthSignal { HealthValue = -hurt });
        Game.Pay(ResourceTypeEnum.Electron, wallet);
        _player.FlyTo(Game.Get<StructureSitesSO>().Sites[StructureTypeEnum.HealingStructure].Position);
        Game.Play(2);

        var health = Game.Get<PlayerHealthManager>();
        Assert.Equal((hurtThen, walletThen), (health.MaxPlayerHealth - health.CurrentPlayerHealth, Game.Owned(ResourceTypeEnum.Electron)));
    }
}
