namespace Quenvell.Game.ECS;

/// <summary>Knows who is in the initial singularity.</summary>
public sealed class InitialSingularityReach(World world)
{
    /// <summary>Of its frame, at scale 1.</summary>
    private const float Rim = 20;

    /// <summary>In space he may be seen beside it.</summary>
    public bool CoversPlayer => world.FindPlayerPlace() is { } player && Covers(player);

    /// <summary>Who floats there is in it as soon as he is seen at its rim, from whichever side he comes.</summary>
    public bool Covers(Vector3 place)
    {
        var singularity = world.Singleton<InitialSingularityComponentData>();
        return singularity.Exists
            && world.Get<ProximityCircle>(singularity.Entity).Touches(world.Get<Transform>(singularity.Entity), place + FieldSpawner.SeenBeyond);
    }

    /// <summary>A ring on the ground has come to its rim.</summary>
    public bool Meets(Vector3 middle, float radius)
    {
        var singularity = world.Singleton<InitialSingularityComponentData>();
        if (!singularity.Exists) return false;
        var place = world.Get<Transform>(singularity.Entity);
        return Vector3.Distance(middle with { Y = 0 }, place.Position with { Y = 0 }) < Rim * place.Scale + radius;
    }
}
