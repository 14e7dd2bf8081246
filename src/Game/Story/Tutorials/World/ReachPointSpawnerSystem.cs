namespace Quenvell.Game.ECS;

/// <param name="Task">Ends when the lesson no longer waits for the player there.</param>
public sealed record ReachPointSpawnerSystemParameters(ReachPointTypeEnum ReachPointType, Vector3 SpawnPosition, Lifetime Task) : ISystemParameters;

/// <summary>Marks a place that the player has to reach.</summary>
public sealed class ReachPointSpawnerSystem(World world, ILogger<ReachPointSpawnerSystem> logger)
    : ScenarioSystem<ReachPointSpawnerSystemParameters>(SystemTypeEnum.ReachPointSpawnerSystem)
{
    /// <summary>At this distance the circle of a new player touches the visible ring.</summary>
    private const float Radius = 25;

    private readonly EntityTemplate _point = new EntityTemplate().With(new ReachPointComponentData(Radius)).With<LayerCleanupComponentData>();

    protected override void Run(ReachPointSpawnerSystemParameters parameters)
    {
        if (parameters.ReachPointType != ReachPointTypeEnum.FlashingPoint) logger.LogError("There is no reach point {Type}.", parameters.ReachPointType);
        else if (!parameters.Task.Ended) world.Commands(PlaybackPoint.EndSimulation).Spawn(_point, new Transform(parameters.SpawnPosition));
    }
}
