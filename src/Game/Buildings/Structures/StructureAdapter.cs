/*
 * Feeds the saved buildings to the world's systems in two ways. StepsFor contributes the records
 * and a spawner step while a layer is built, and OnReload starts a scenario that also runs the
 * cleaner when StructuresReloadSignal arrives.
 */
namespace Quenvell.Adapter;

/// <summary>Adds the buildings to a layer that is being built, and refreshes them when one of them changes.</summary>
public sealed class StructureAdapter(ECSManagerSystem world, StructureManager structures, SignalBus signalBus, Lifetime lifetime) : IInitializable, ILayerSteps
{
    public void Initialize() => signalBus.Subscribe<StructuresReloadSignal>(OnReload, lifetime);

    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => build.OnlyTiles
        ? []
        :
        [
            new(LayerStepPlace.StructureRecords, SystemTypeEnum.RecordsSystem, Records(structures.GetStructureContainers())),
            new(LayerStepPlace.Structures, SystemTypeEnum.StructureSpawnerSystem, new StructureSpawnerSystemParameters()),
        ];

    /// <summary>
    /// Each container shares the Resources dictionary of its saved record. StructureManager.Finish
    /// assigns a new dictionary, so older containers are stale until the reload that follows.
    /// </summary>
    private static StructureSpawnerConfigurationSystemParameters Records(List<StructureContainer> structures) => new() { StructureContainers = structures };

    private void OnReload(StructuresReloadSignal signal) => world.StartScenario(new Scenario(
        (SystemTypeEnum.StructureCleanerSystem, new StructureCleanerSystemParameters()),
        (SystemTypeEnum.RecordsSystem, Records(signal.StructureContainers)),
        (SystemTypeEnum.StructureSpawnerSystem, new StructureSpawnerSystemParameters())));
}
