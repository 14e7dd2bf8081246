namespace Quenvell.Game;

/// <summary>Finds a place for the arrow where it doesn't seem to point at a field, a building or the singularity while it leads past them.</summary>
public sealed class PlayerArrowRoom(World world)
{
    /// <summary>Radius of the singularity with everything on it.</summary>
    public const float Rim = 31;

    /// <summary>Distances from the pilot. A nearer arrow would be covered by the load, and a farther one is easily missed.</summary>
    private const float Nearest = 15, Farthest = 78;

    /// <summary>Distance between the middle of the arrow and other objects.</summary>
    private const float Gap = 4;

    /// <summary>Number of objects in a row that the arrow can avoid. Fields may touch each other.</summary>
    private const int MostInRow = 3;

    private readonly Query _fields = world.Query<FieldComponentData>();
    private readonly Query _buildings = world.Query<StructureComponentData, Transform, ProximityCircle>();

    /// <param name="player">Position on the ground.</param>
    /// <param name="goal">Position on the ground. The arrow may lie on an object that is its goal.</param>
    /// <param name="reach">The preferred distance from the player.</param>
    /// <returns>The distance at which the arrow is free, or the preferred one if there is none.</returns>
    public float FindReach(Vector3 player, Vector3 goal, float reach)
    {
        var free = reach;
        for (var i = 0; i < MostInRow && free <= Farthest; i++)
        {
            if (FindInWay(player, goal, free) is not var (near, far)) return free;
            if (i == 0 && near >= Nearest) return near;
            free = far;
        }

        return reach;
    }

    /// <summary>Returns where an object begins and ends along the way, or null if none is at this distance.</summary>
    private (float Near, float Far)? FindInWay(Vector3 player, Vector3 goal, float reach)
    {
        if (Cross(player, goal, Vector3.Zero, Rim - Gap, reach) is { } home) return home;
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            if (Cross(player, goal, field.HotSpot.Place, field.HotSpot.Radius, reach) is { } part) return part;
        }

        foreach (var (place, circle) in _buildings.Each<Transform, ProximityCircle>())
        {
            if (Cross(player, goal, place.Position, circle.Reach(place), reach) is { } part) return part;
        }

        return null;
    }

    private static (float Near, float Far)? Cross(Vector3 player, Vector3 goal, Vector3 thing, float radius, float reach)
    {
        thing.Y = 0;
        if (Vector3.Distance(goal, thing) < radius) return null;
        var way = thing - player;
        var along = Vector3.Dot(way, Vector3.Normalize(goal - player));
        var half = (radius + Gap) * (radius + Gap) - (way.LengthSquared() - along * along);
        if (half <= 0) return null;
        half = MathF.Sqrt(half);
        return MathF.Abs(reach - along) < half - 0.01f ? (along - half, along + half) : null;
    }
}
