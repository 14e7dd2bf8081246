/*
 * Run gathers the data of the gravitons that already have an entity, then queues a new entity for
 * each given graviton outside that set, so a later run with the same list adds only what is still
 * missing.
 */
namespace Quenvell.Game.ECS;

public sealed class GravitonSpawnerSystemParameters : ISystemParameters
{
    /// <summary>All gravitons of the layer. Those that are already in the world are skipped.</summary>
    public IReadOnlyList<GravitonData> Gravitons = [];
}

/// <summary>Adds missing gravitons to the world.</summary>
public sealed class GravitonSpawnerSystem(World world) : ScenarioSystem<GravitonSpawnerSystemParameters>(SystemTypeEnum.GravitonSpawnerSystem)
{
    private readonly Query _gravitons = world.Query<GravitonComponentData>();

    protected override void Run(GravitonSpawnerSystemParameters parameters)
    {
        var there = new HashSet<GravitonData>();
        foreach (var graviton in _gravitons.Each<GravitonComponentData>()) there.Add(graviton.Graviton);

        // The entities are only recorded here. A query finds them after the commands are played
        // back.
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        // The set doesn't grow during this loop, so the list must name each graviton once.
        foreach (var graviton in parameters.Gravitons.Where(graviton => !there.Contains(graviton)))
        {
            var entity = commands.Create();
            commands.Add(entity, new Transform(graviton.WorldPosition));
            commands.Add(entity, new GravitonComponentData(graviton));
            commands.Add<LayerCleanupComponentData>(entity);
        }
    }
}
