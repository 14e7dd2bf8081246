/*
 * Spawns the singularity at the origin when the layer step with these parameters runs. The spawn
 * is queued for the BeginSimulation playback point, so code that follows directly can't count on
 * the entity.
 */
namespace Quenvell.Game.ECS;

public sealed class InitialSingularitySpawnerSystemParameters : ISystemParameters;

/// <summary>Adds the initial singularity to the layer that is being built.</summary>
public sealed class InitialSingularitySpawnerSystem(World world, RecordsComponentData records, InitialSingularitySettings settings)
    : ScenarioSystem<InitialSingularitySpawnerSystemParameters>(SystemTypeEnum.InitialSingularitySystem)
{
    /// <summary>
    /// The unload radius is read once, at construction. The size of each layer comes only from the
    /// transform given at the spawn.
    /// </summary>
    private readonly EntityTemplate _singularity = new EntityTemplate()
        .With<InitialSingularityComponentData>()
        .With(new GameEntityComponentData("", GameEntityTypeEnum.InitialSingularity))
        .With(new ProximityCircle(settings.UnloadRadius, (uint)CollisionLayerEnum.Interactable))
        .With<LayerCleanupComponentData>();

    protected override void Run(InitialSingularitySpawnerSystemParameters parameters)
    {
        // A layer without a scale gets no entity, and the view and reach then treat the
        // singularity as absent.
        if (settings.Scales.TryGetValue(records.CurrentLayerType, out var scale))
            world.Commands(PlaybackPoint.BeginSimulation).Spawn(_singularity, new Transform(Vector3.Zero, scale));
    }
}
