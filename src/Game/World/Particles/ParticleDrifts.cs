namespace Quenvell.Game;

/// <summary>Stretches of the ground whose particles have one leading colour.</summary>
internal static class ParticleDrifts
{
    private const float Stretch = 80;

    /// <summary>How much the land has to say about what leads there.</summary>
    private const float Loyalty = 0.6f;

    /// <summary>Which colour leads at a place, from 0 to just below 1.</summary>
    public static float At(Vector3 place)
    {
        // Noise keeps near its middle: spread it, so that every colour gets its share.
        var noise = Noise.At(place.X / Stretch, place.Z / Stretch);
        var own = Math.Clamp((noise - 0.5f) * 2.2f + 0.5f, 0, 0.999f);

        // Each land has a colour that stands out from its ground: the first in the woven one, the second in the calm one, the last in the storm.
        var land = Lands.SharesAt(new Vector2(place.X, place.Z));
        return own * (1 - Loyalty * (land.X + land.Y + land.Z)) + Loyalty * (0.5f * land.X + 0.999f * land.Y);
    }
}
