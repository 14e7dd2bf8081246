namespace Quenvell.Game;

/// <summary>Where the arrow before the player doesn't seem to mean a field, a building or the singularity that it only leads past.</summary>
public sealed class PlayerArrowRoom(World world)
{
    /// <summary>Of the singularity, with what stands on it.</summary>
    public const float Rim = 31;

    /// <summary>From the player: closer it would lie under his load, and farther away nobody looks for it.</summary>
    private const float Nearest = 15, Farthest = 78;

    /// <summary>From the middle of the arrow to what it leads past.</summary>
    private const float Gap = 4;

    /// <summary>Fields may touch, so behind one the next may begin.</summary>
    private const int MostInRow = 3;

    private readonly Query _fields = world.Query<FieldComponentData>();
    private readonly Query _buildings = world.Query<StructureComponentData, Transform, ProximityCircle>();

    /// <param name="player">On the ground.</param>
    /// <param name="goal">Where it leads, also on the ground. On what is there it may lie.</param>
    /// <param name="reach">So far from the player it would like to lie.</param>
    /// <returns>So far it lies before or behind what is there, or as it would like to if there is no such place.</returns>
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

    /// <summary>From where to where something lies on the way, if it does so there.</summary>
    private (float Near, float Far)? FindInWay(Vector3 player, Vector3 goal, float reach)
    {
        if (Cross(player, goal, Vector3.Zero, Rim - Gap, reach) is { } home) return home;
        foreach (var archetype in _fields)
        {
            foreach (var field in archetype.Span<FieldComponentData>())
            {
                if (Cross(player, goal, field.HotSpot.Place, field.HotSpot.Radius, reach) is { } part) return part;
            }
        }

        foreach (var entities in _buildings)
        {
            var buildings = entities.Span<StructureComponentData>();
            var places = entities.Span<Transform>();
            var circles = entities.Span<ProximityCircle>();
            for (var i = 0; i < buildings.Length; i++)
            {
                if (!buildings[i].IsHidden && Cross(player, goal, places[i].Position, circles[i].Reach(places[i]), reach) is { } part) return part;
            }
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
