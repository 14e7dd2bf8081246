namespace Quenvell.Game.ECS;

/// <summary>Tells whether a place is in the initial singularity.</summary>
public sealed class InitialSingularityReach(World world)
{
    /// <summary>In space, this can be true although the pilot appears beside the singularity.</summary>
    public bool CoversPlayer => world.FindPlayerPlace() is { } player && Covers(player);

    public bool Covers(Vector3 place)
    {
        var singularity = world.Singleton<InitialSingularityComponentData>();
        return singularity.Exists
            && world.Get<ProximityCircle>(singularity.Entity).Touches(world.Get<Transform>(singularity.Entity), place);
    }
}
