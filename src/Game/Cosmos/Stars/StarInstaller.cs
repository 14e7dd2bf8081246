namespace Quenvell.Game;

public sealed class StarInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StarConfigurationsSO>("Stars/StarConfigurationsSO");
        bind.Settings<SupernovaRemnantConfigurationsSO>("Stars/SupernovaRemnantConfigurationsSO");
        bind.Settings<StarNamesSO>("Stars/StarNamesSO");
        bind.Single<StarMediator>();
        bind.SingleWithInterfaces<StarManager>();
        bind.Single<StarPainter>();
        bind.Single<StarCorePainter>();
        bind.World("Stars/ExplosionOverlay.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<StarStateChangePrepareSignal>();
        signals.Declare<StarStateChangeSignal>();
        signals.Declare<StarStateUpdatedSignal>();
        signals.Declare<UpdateStarDiegeticSignal>();
        signals.Declare<StarBillboardDiegeticActivateSignal>();
        signals.Declare<StarExplosionSignal>(optional: true);
        signals.Declare<StarCoreSpawnSignal>(optional: true);
        signals.Declare<StarCoreBillboardDiegeticActivateSignal>();
        signals.Declare<StarCollectParticleSignal>();
        signals.Declare<StarExplosionParticleAutoCollectSignal>();
        signals.Declare<StarExplosionParticleAutoCollectUIFXSignal>();
        signals.Declare<RemoveAllStarsAroundBlackHoleSignal>();
        signals.Declare<StarProductionWindowSignal>();
        signals.Declare<StarExplosionLabelWindowSignal>();
        signals.Declare<SupernovaRemnantWindowSignal>();
        signals.Declare<SolarSystemProductionWindowSignal>();
    }
}
