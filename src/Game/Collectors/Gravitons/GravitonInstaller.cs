namespace Quenvell.Game;

public sealed class GravitonInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<GravitonConfigurationsSO>("Gravitons/GravitonConfigurationsSO");
        bind.SingleWithInterfaces<GravitonManager>();
        bind.SingleWithInterfaces<GravitonSpawnerSystem>();
        bind.SingleWithInterfaces<GravitonLogicSystem>();
        bind.SingleWithInterfaces<GravitonParticleMovementRestrictionSystem>();
        bind.SingleWithInterfaces<GravitonCollectSystem>();
        bind.SingleWithInterfaces<GravitonStorageUnloadSystem>();
        bind.Single<GravitonCycle>();
        bind.Single<FieldsMediator>();
        bind.Single<StructureFootPainter>();
        bind.Single<GravitonPainter>();
        bind.World("Gravitons/Gravitons.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateGravitonSignal>();
        signals.Declare<GravitonOpenWindowSignal>();
        signals.Declare<GravitonStorageCollectSignal>();
        signals.Declare<GravitonStorageUnloadSignal>();
        signals.Declare<GravitonUpgradeElementSignal>(optional: true);
    }
}
