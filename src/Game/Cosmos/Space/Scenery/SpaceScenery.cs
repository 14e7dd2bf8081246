namespace Quenvell.Game;

/// <summary>Draws what lies behind all that one flies to: that of the sector, that of a solar system, and both on the way between them.</summary>
public sealed class SpaceScenery(
    SkyPainter sky, FarNovaPainter novas, RegionLights lights, WaysidePainter wayside, StardustPainter dust, SpaceEdgePainter edge, GravityWellPainter sheet,
    SystemSurroundingsPainter surroundings, SolarSystemController systems)
{
    /// <summary>In a solar system the sky steps back behind what is near.</summary>
    public const float NearBrightness = 0.55f;

    // The pattern of the dust repeats after so many units.
    private const float SectorStretch = 3000;
    private const float SystemStretch = 1050;

    /// <param name="frame">The picture.</param>
    /// <param name="depth">From 0 over a sector to 1 in a solar system.</param>
    /// <param name="velocity">Of the camera.</param>
    public void Draw(Frame frame, float depth, Vector3 velocity)
    {
        lights.Update();
        sky.Draw(frame, float.Lerp(1, NearBrightness, depth), 1 - depth);
        if (depth < 1)
        {
            novas.Draw(frame, lights, 1 - depth);
            wayside.Draw(frame, lights, 1 - depth);
        }

        if (depth > 0) sheet.Draw(frame, depth);
        if (depth > 0 && systems.ShownStar is { } star) surroundings.Draw(frame, star, depth);
        edge.DrawOfSector(frame);
        if (depth < 1) dust.Draw(frame, SectorStretch, velocity, 1 - depth);
        if (depth > 0) dust.Draw(frame, SystemStretch, velocity, depth);
    }
}
