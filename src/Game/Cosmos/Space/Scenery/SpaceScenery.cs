namespace Quenvell.Game;

/// <summary>Draws the background of a sector or of a solar system, and of both during the change between them.</summary>
public sealed class SpaceScenery(
    SkyPainter sky, RegionLights lights, WaysidePainter wayside, StardustPainter dust, SpaceEdgePainter edge,
    GravityWellPainter sheet)
{
    /// <summary>Brightness of the sky in a solar system, where near things must stand out.</summary>
    public const float NearBrightness = 0.55f;

    // World units after which the pattern of the dust repeats.
    private const float SectorStretch = 3000;
    private const float SystemStretch = 1050;

    /// <param name="depth">0 in the view of a sector, 1 in a solar system, and in between during the change.</param>
    /// <param name="velocity">Velocity of the camera.</param>
    public void Draw(Frame frame, float depth, Vector3 velocity)
    {
        lights.Update();
        sky.Draw(frame, float.Lerp(1, NearBrightness, depth), 1 - depth);
        if (depth < 1) wayside.Draw(frame, lights, 1 - depth);
        if (depth > 0) sheet.Draw(frame, depth);
        edge.Draw(frame);
        if (depth < 1) dust.Draw(frame, SectorStretch, velocity, 1 - depth);
        if (depth > 0) dust.Draw(frame, SystemStretch, velocity, depth);
    }
}
