namespace Quenvell.Game.ECS;

/// <param name="ReachPointType">What it looks like.</param>
/// <param name="SpawnPosition">Where it is.</param>
/// <param name="Task">Ends when nobody waits for the player there any more.</param>
public sealed record ReachPointSpawnerSystemParameters(ReachPointTypeEnum ReachPointType, Vector3 SpawnPosition, Lifetime Task) : ISystemParameters;

/// <summary>Marks a place that the player is to reach.</summary>
public sealed class ReachPointSpawnerSystem(World world, ILogger<ReachPointSpawnerSystem> logger)
    : ScenarioSystem<ReachPointSpawnerSystemParameters>(SystemTypeEnum.ReachPointSpawnerSystem)
{
    /// <summary>At this distance the circle of a new player touches the ring that he sees.</summary>
    private const float Radius = 25;

    private readonly EntityTemplate _point = new EntityTemplate().With(new ReachPointComponentData(Radius)).With<LayerCleanupComponentData>();

    protected override void Run(ReachPointSpawnerSystemParameters parameters)
    {
        if (parameters.ReachPointType != ReachPointTypeEnum.FlashingPoint) logger.LogError("There is no reach point {Type}.", parameters.ReachPointType);
        else if (!parameters.Task.Ended) world.Commands(PlaybackPoint.EndSimulation).Spawn(_point, new Transform(parameters.SpawnPosition));
    }
}
