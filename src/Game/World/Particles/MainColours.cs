namespace Quenvell.Game;

/// <summary>Divides the ground into areas in which particles have one main colour.</summary>
internal static class MainColours
{
    private const float Stretch = 80;

    /// <summary>The main colour at a place, as a number from 0 to just below 1.</summary>
    public static float At(Vector3 place)
    {
        // Most values of the noise are near its middle. They are spread, so that all colours are equally frequent.
        var noise = Noise.At(place.X / Stretch, place.Z / Stretch);
        return Math.Clamp((noise - 0.5f) * 2.2f + 0.5f, 0, 0.999f);
    }
}
