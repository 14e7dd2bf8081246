namespace Quenvell.Game;

/// <summary>Divides the ground into areas in which particles have one main colour.</summary>
internal static class MainColours
{
    private const float Stretch = 80;

    /// <summary>How much the region of the ground decides about the colour. The rest is noise.</summary>
    private const float Loyalty = 0.6f;

    /// <summary>The main colour at a place, as a number from 0 to just below 1.</summary>
    public static float At(Vector3 place)
    {
        // Most values of the noise are near its middle. They are spread, so that all colours are equally frequent.
        var noise = Noise.At(place.X / Stretch, place.Z / Stretch);
        var own = Math.Clamp((noise - 0.5f) * 2.2f + 0.5f, 0, 0.999f);

        // Each region prefers the colour that contrasts with its ground: woven the first, calm the second, stormy the last.
        var land = Land.At(new Vector2(place.X, place.Z));
        return own * (1 - Loyalty * (1 - land.Ordinary)) + Loyalty * (0.5f * land.Calm + 0.999f * land.Stormy);
    }
}
