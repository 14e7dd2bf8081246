namespace Quenvell.Game;

/// <summary>Draws the player's own galaxy around their sector. It appears when the camera is so far away that sights would look like a pattern.</summary>
public sealed class HomeGalaxyPainter(RenderAssets assets)
{
    public const float Radius = 10_000;

    /// <summary>Half the size of the mark, in radii of the galaxy. The sky around the galaxy is dimmed up to there.</summary>
    private const float Around = 1.7f;

    /// <summary>Distance of the regions from the middle. Each arm runs through one of them.</summary>
    private const float Regions = 7500;

    /// <summary>Turns of an arm while its distance from the middle grows by the factor e.</summary>
    private const float Winding = 0.24f;

    private const int Arms = 4;

    // Distances of the camera at which the galaxy begins to appear, and is all there.
    private const float Begins = 5000;
    private const float Whole = 11_000;

    private static readonly Vector3 Colour = new(0.11f, 0.26f, 1.00f);

    private readonly Material _galaxy = assets.Material("Space/HomeGalaxy");

    /// <summary>Returns how far the galaxy has replaced the view of single sights, from 0 to 1.</summary>
    public static float ShareIn(CameraView view) =>
        Ease.Smooth.At(Math.Clamp((view.Position.Y / Math.Max(0.1f, -view.Forward.Y) - Begins) / (Whole - Begins), 0, 1));

    /// <summary>Returns how close a place is to the middle of an arm, from 0 to 1.</summary>
    public static float ArmAt(Vector3 place)
    {
        var far = place.Flat().Length();
        if (far is < 1 or > Radius) return 0;
        return 0.5f - 0.5f * MathF.Cos(Arms * (MathF.Atan2(place.Z, place.X) + MathF.Tau * Winding * MathF.Log(far / Regions)));
    }

    /// <param name="share">From 0 to 1.</param>
    /// <param name="light">Brightness, relative to the usual one, which leaves the player's stars and the interface easy to see.</param>
    public void Draw(Frame frame, float share, float light = 1)
    {
        if (share > 0) frame.Add(_galaxy, Instance.Mark(Vector3.Zero, Radius * Around, Colour, share, free: new Vector4(light, 0, 0, 0)));
    }
}
