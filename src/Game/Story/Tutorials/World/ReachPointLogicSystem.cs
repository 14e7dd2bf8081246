namespace Quenvell.Game.ECS;

/// <summary>Notices when the player has come to a place that they were asked to reach.</summary>
[Requires<PlayerCharacterComponentData>, Requires<ReachPointComponentData>, Reads<Transform>]
public sealed class ReachPointLogicSystem(World world, TutorialAdapter tutorials) : IWorldSystem
{
    private readonly Query _points = world.Query<ReachPointComponentData, Transform>();

    public void Update()
    {
        var player = world.PlayerPlace().Flat();
        foreach (var point in _points.InOrder())
        {
            if (Vector3.Distance(player, world.Get<Transform>(point).Position) >= world.Get<ReachPointComponentData>(point).Radius) continue;
            world.Destroy(point);
            tutorials.PointReached();
        }
    }
}
