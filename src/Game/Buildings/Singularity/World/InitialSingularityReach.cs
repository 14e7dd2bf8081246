namespace Quenvell.Game.ECS;

/// <summary>Tells whether a place is in the initial singularity.</summary>
public sealed class InitialSingularityReach(World world, CollectionReach ring)
{
    /// <summary>Radius of the frame at scale 1.</summary>
    private const float Rim = 20;

    /// <summary>In space, this can be true although the pilot appears beside the singularity.</summary>
    public bool CoversPlayer => world.FindPlayerPlace() is { } player && Covers(player);

    /// <summary>Whether the ring around the pilot touches the singularity, which then takes their load.</summary>
    public bool TakesLoad => world.FindPlayerPlace() is { } player && (Covers(player) || Meets(player, ring.Radius));

    /// <summary>Measures from where the pilot appears in the picture, so that they reach the singularity at its rim from every side.</summary>
    public bool Covers(Vector3 place)
    {
        var singularity = world.Singleton<InitialSingularityComponentData>();
        return singularity.Exists
            && world.Get<ProximityCircle>(singularity.Entity).Touches(world.Get<Transform>(singularity.Entity), place + FieldSpawner.SeenBeyond);
    }

    /// <summary>Returns whether a ring on the ground touches the frame.</summary>
    private bool Meets(Vector3 middle, float radius)
    {
        var singularity = world.Singleton<InitialSingularityComponentData>();
        if (!singularity.Exists) return false;
        var place = world.Get<Transform>(singularity.Entity);
        return Vector3.Distance(middle.Flat(), place.Position.Flat()) < Rim * place.Scale + radius;
    }
}
