namespace Quenvell.Game.ECS;

/// <summary>Sets the current state of all buildings.</summary>
public sealed class StructureSpawnerConfigurationSystemParameters : IRecordsParameters
{
    public IReadOnlyList<StructureContainer> StructureContainers = [];

    public void Apply(RecordsComponentData records) => records.Structures = StructureContainers;
}

public sealed class StructureSpawnerSystemParameters : ISystemParameters;

/// <summary>Adds the buildings of the layer.</summary>
public sealed class StructureSpawnerSystem(World world, RecordsComponentData records, StructureSitesSO sites)
    : ScenarioSystem<StructureSpawnerSystemParameters>(SystemTypeEnum.StructureSpawnerSystem)
{
    /// <summary>A finished building hides the ground behind it. A player who stops there has reached the building as well.</summary>
    private const float Surroundings = 8;

    protected override void Run(StructureSpawnerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var record in records.Structures)
        {
            var site = sites.Sites[record.StructureType];
            if (site.LayerType != records.CurrentLayerType) continue;
            var reach = record.IsStructureBuilt ? site.Radius + Surroundings : site.Radius;
            var structure = GameEntityComponentData.SpawnDetection(commands, $"{record.StructureType}", site.GameEntityType, site.Position, reach);
            commands.Add(structure, new StructureComponentData
            {
                StructureType = record.StructureType, ResourcesToBuild = record.Resources, IsBuilt = record.IsStructureBuilt,
            });
        }
    }
}

public sealed class StructureCleanerSystemParameters : ISystemParameters;

/// <summary>Removes all buildings before they are added again.</summary>
public sealed class StructureCleanerSystem(World world) : ScenarioSystem<StructureCleanerSystemParameters>(SystemTypeEnum.StructureCleanerSystem)
{
    protected override void Run(StructureCleanerSystemParameters parameters) =>
        world.Commands(PlaybackPoint.BeginSimulation).DestroyAll<StructureComponentData>();
}
