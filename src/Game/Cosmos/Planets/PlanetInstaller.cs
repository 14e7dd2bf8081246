namespace Quenvell.Game;

public sealed class PlanetInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<PlanetsSO>("Planets/PlanetsSO");
        bind.Single<PlanetMediator>();
        bind.Single<PlanetPositionSystem>();
        bind.SingleWithInterfaces<PlanetSpawnerSystem>();
        bind.SingleWithInterfaces<PlanetOrbitSystem>();
        bind.SingleWithInterfaces<PlanetManager>();
        bind.Single<OrbitPainter>();
        bind.Mission<CreatePlanetSignal, PlanetManager>(
            MissionTypeEnum.OwnPlanets, static (_, planets) => planets.GetDataFromSave().Count(static planet => planet.StructureType != StructureTypeEnum.PlanetSlot));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreatePlanetSignal>();
        signals.Declare<CreateFirstPlanetSlotSignal>();
        signals.Declare<PlanetStateModifySignal>(optional: true);
        signals.Declare<OnStartFollowPlanetSignal>();
        signals.Declare<PlanetTypeSelectWindowSignal>();
        signals.Declare<PlanetConfigurationWindowSignal>();
        signals.Declare<PlanetProductionWindowSignal>();
    }
}
