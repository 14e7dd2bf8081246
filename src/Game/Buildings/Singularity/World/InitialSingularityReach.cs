namespace Quenvell.Game.ECS;

/// <summary>Knows who is in the initial singularity.</summary>
public sealed class InitialSingularityReach(World world)
{
    public bool Covers(Vector3 place)
    {
        var singularity = world.Singleton<InitialSingularityComponentData>();
        return singularity.Exists && world.Get<ProximityCircle>(singularity.Entity).Touches(world.Get<Transform>(singularity.Entity), place);
    }
}
