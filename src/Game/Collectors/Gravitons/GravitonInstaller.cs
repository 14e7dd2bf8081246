namespace Quenvell.Game;

public sealed class GravitonInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<GravitonConfigurationsSO>("Gravitons/GravitonConfigurationsSO");
        bind.Single<GravitonMediator>();
        bind.Single<GravitonManager>();
        bind.Single<UnusedFields>(); // After the gravitons have been loaded.
        bind.Single<GravitonSpawnerSystem>();
        bind.Single<GravitonLogicSystem>();
        bind.Single<GravitonParticleMovementRestrictionSystem>();
        bind.Single<GravitonCollectSystem>();
        bind.Single<GravitonStorageUnloadSystem>();
        bind.Single<GravitonCycle>();
        bind.Single<SeenGravitons>();
        bind.Single<LateBeats>();
        bind.Single<FieldAutomation>();
        bind.Single<GravitonPainter>();
        bind.World("Gravitons/Gravitons.xml");
        bind.Window<GravitonOpenWindowSignal>("Gravitons/GravitonDetailsWindow.xml");
        bind.Window<AutomateStructureWindowSignal>("Gravitons/AutomateStructureWindow.xml");
        bind.Effect<StructureCreationSignal>(static (effects, signal) =>
        {
            if (signal.StructureGroupType is StructureGroupTypeEnum.Graviton or StructureGroupTypeEnum.ConveyorBelt) effects.Build(signal.WorldPosition, hasSound: true);
        });
        bind.Mission<CreateGravitonSignal, GravitonManager>(MissionTypeEnum.GravitonOwning, static (_, gravitons) => gravitons.GravitonDataList.Count);
        bind.Mission<StructureCreationSignal, HotSpotGetterManager>(MissionTypeEnum.Build, static (_, _) => null, CountBuilt);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateGravitonSignal>();
        signals.Declare<GravitonOpenWindowSignal>();
        signals.Declare<GravitonStorageCollectSignal>();
        signals.Declare<GravitonStorageUnloadSignal>();
        signals.Declare<GravitonUpgradeElementSignal>();
    }

    /// <summary>Some missions count only buildings on a certain kind of field.</summary>
    private static int CountBuilt(MissionSO mission, StructureCreationSignal signal, HotSpotGetterManager fields) =>
        signal.StructureType == mission.TargetMissionStructureType
        && (mission.HotSpotFieldTypeEnum == HotSpotFieldTypeEnum.None || mission.HotSpotFieldTypeEnum == fields.GetHotSpotFieldTypeEnum(signal.ParentUID ?? ""))
            ? 1
            : 0;
}
