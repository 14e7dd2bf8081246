namespace Quenvell.Game;

/// <summary>Draws the background of a sector or of a solar system, and of both during the change between them.</summary>
public sealed class SpaceScenery(SkyPainter sky, WaysidePainter wayside, GravityWellPainter sheet)
{
    /// <summary>Brightness of the sky in a solar system, where near things must stand out.</summary>
    public const float NearBrightness = 0.55f;

    /// <param name="depth">0 in the view of a sector, 1 in a solar system, and in between during the change.</param>
    public void Draw(Frame frame, float depth)
    {
        sky.Draw(frame, float.Lerp(1, NearBrightness, depth));
        if (depth < 1) wayside.Draw(frame, 1 - depth);
        if (depth > 0) sheet.Draw(frame, depth);
    }
}
