namespace Quenvell.Game;

public sealed class RecoveryInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<LostRegions>();
        bind.Single<LostStars>();
        bind.Single<LostPlanets>();
        bind.Single<SpaceRecovery>();
    }
}
