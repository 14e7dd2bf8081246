namespace Quenvell.Game;

/// <summary>Stretches of the ground whose particles have one leading colour, and the groups in which they keep together there.</summary>
internal static class ParticleDrifts
{
    private const float Stretch = 80;
    private const float Bend = 55;

    /// <summary>Each square of this size has a group.</summary>
    private const float Group = 36;

    /// <summary>Which colour leads at a place, from 0 to just below 1.</summary>
    public static float At(Vector3 place)
    {
        // Noise keeps near its middle: spread it, so that every colour gets its share.
        var noise = Noise.At(place.X / Stretch, place.Z / Stretch);
        return Math.Clamp((noise - 0.5f) * 2.2f + 0.5f, 0, 0.999f);
    }

    /// <summary>How close a place is to the middle of a drift, at most 1. Drifts wind along the slopes between hills and valleys.</summary>
    public static float Density(Vector3 place) => 1 - MathF.Abs(Noise.At(place.Z / Bend, place.X / Bend) - 0.5f);

    /// <summary>The middle of the nearest group, and where it drifts.</summary>
    public static (Vector3 Middle, Vector3 Way) GroupAt(Vector3 place)
    {
        var (column, row) = ((int)MathF.Floor(place.X / Group), (int)MathF.Floor(place.Z / Group));
        var best = (Middle: default(Vector3), Own: 0, Far: float.PositiveInfinity);
        for (var i = 0; i < 9; i++)
        {
            var (x, z) = (column + i % 3 - 1, row + i / 3 - 1);
            var own = x * 7919 + z * 104_729;
            var middle = new Vector3(x + 0.2f + 0.6f * SeededRandom.Own(own), 0, z + 0.2f + 0.6f * SeededRandom.Own(own + 1)) * Group;
            var far = Vector3.DistanceSquared(middle, place);
            if (far < best.Far) best = (middle, own, far);
        }

        var (sin, cos) = MathF.SinCos(SeededRandom.Own(best.Own + 2) * MathF.Tau);
        return (best.Middle, new Vector3(cos, 0, sin));
    }
}
