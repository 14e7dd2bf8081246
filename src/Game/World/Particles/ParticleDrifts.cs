namespace Quenvell.Game;

/// <summary>Stretches of the ground whose particles have one leading colour.</summary>
internal static class ParticleDrifts
{
    private const float Stretch = 80;
    private const float Bend = 55;

    /// <summary>Which colour leads at a place, from 0 to just below 1.</summary>
    public static float At(Vector3 place)
    {
        // Noise keeps near its middle: spread it, so that every colour gets its share.
        var noise = Noise.At(place.X / Stretch, place.Z / Stretch);
        return Math.Clamp((noise - 0.5f) * 2.2f + 0.5f, 0, 0.999f);
    }

    /// <summary>How close a place is to the middle of a drift, at most 1. Drifts wind along the slopes between hills and valleys.</summary>
    public static float Density(Vector3 place) => 1 - MathF.Abs(Noise.At(place.Z / Bend, place.X / Bend) - 0.5f);
}
