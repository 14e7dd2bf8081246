namespace Quenvell.Game.ECS;

/// <summary>Knows who is in the initial singularity.</summary>
public sealed class InitialSingularityReach(World world)
{
    /// <summary>In space he may be seen beside it.</summary>
    public bool CoversPlayer => world.Singleton<PlayerCharacterComponentData>() is { Exists: true } player && Covers(world.Get<Transform>(player.Entity).Position);

    public bool Covers(Vector3 place)
    {
        var singularity = world.Singleton<InitialSingularityComponentData>();
        return singularity.Exists && world.Get<ProximityCircle>(singularity.Entity).Touches(world.Get<Transform>(singularity.Entity), place);
    }
}
