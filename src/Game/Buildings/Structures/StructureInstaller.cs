/*
 * Registers the structure feature: its settings, services, systems, lessons, missions and signals.
 * Binds merges the sites into the blueprints and ties two mission types to the records that
 * StructureManager saves.
 */
namespace Quenvell.Game;

public sealed class StructureInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        // Each site becomes a blueprint under its own type, so StructureManager finds the prices
        // of sites and other structures in one dictionary. Add throws on a duplicate key, so a
        // type that has a site must not be in the blueprints file too.
        bind.Settings<StructureBlueprintsSO, StructureSiteSO>(
            "Structures/StructureBlueprintsSO", static (blueprints, site) => blueprints.Structures.Add(site.Structure, site));
        bind.Single<StructureSitesSO>();
        bind.Single<StructureMediator>();
        bind.Single<StructureManager>();
        bind.Single<StructureOpenings>();
        bind.Single<VisitLessons>();
        bind.Single<StructureAdapter>();
        bind.Single<StructureEntities>();
        bind.Single<StructureSpawnerSystem>();
        bind.Single<StructureCleanerSystem>();
        bind.Single<SiteDelivery>();
        bind.Single<PreBuildStructureCollectSystem>();
        bind.Single<StructureFootPainter>();
        bind.Single<StructureSitePainter>();
        bind.Single<StructureViewServices>();
        bind.TutorialReason<StructureLessons>();
        // Ignores the mission, quest and tutorial conditions. Sites that already have a record
        // stay as they are.
        bind.Debug<StructureOpenings>("Build", "All sites", static openings => openings.OpenAll());
        bind.TutorialAction(TutorialStepCustomActionTypeEnum.StructuresReload, static () => new StructuresReloadRequestSignal());
        bind.Effect<StructureBuildSignal>(static (effects, signal) => effects.Build(signal.WorldPosition));
        // Counts announced buildings only. A paid site still holds its deliveries, so IsFinished
        // is false until StructureManager.Finish empties them, just before it fires
        // StructureBuildSignal.
        bind.Mission<StructureBuildSignal, StructureManager>(
            MissionTypeEnum.BuildCorrect,
            static (mission, structures) =>
                structures.GetDataFromSave().Count(structure => structure.StructureType == mission.TargetMissionStructureType && structure.IsFinished),
            static (mission, signal, _) => signal.StructureType == mission.TargetMissionStructureType ? 1 : 0,
            countsEach: true);
        // Counts every saved record of the type, so an unpaid site counts as well.
        bind.Mission<StructureCreationSignal, StructureManager>(
            MissionTypeEnum.StructureOwning,
            static (mission, structures) => structures.GetDataFromSave().Count(structure => structure.StructureType == mission.TargetMissionStructureType));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<StructurePlacementBeginSignal>();
        signals.Declare<StructurePlacementCanceledSignal>();
        signals.Declare<StructureCreationSignal>();
        signals.Declare<StructureBuildSignal>();
        signals.Declare<StructuresReloadSignal>();
        signals.Declare<StructuresReloadRequestSignal>();
        signals.Declare<StructureResourcesUpdateSignal>();
        signals.Declare<AutomateStructureWindowSignal>();
    }
}
