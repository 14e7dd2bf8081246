namespace Quenvell.Game;

/// <summary>
/// Draws what the player passes on his way over a sector: nebulae with their young stars, clusters of others, shells that stars have thrown off, pulsars,
/// comets, and other galaxies far below. What is near to a region takes on its colour, so that he can steer by eye.
/// </summary>
public sealed class WaysidePainter(
    RenderAssets assets, NebulaPainter nebulae, StarClusterStarsMono clusters, DustCloudPainter shells, GalaxyVisualizationController galaxies,
    WondersSO wonders)
{
    /// <summary>There is one thing in each square of this size.</summary>
    private const float Square = 1900;

    // So far around regions and great sights nothing is drawn, and from there on it fades in.
    private const float ClearOfRegions = 800;
    private const float ClearOfSights = 1300;
    private const float Fading = 500;

    /// <summary>From here on nothing has the colour of a region.</summary>
    private const float FarthestColour = 5000;

    /// <summary>Galaxies are so far below that they follow the player for a while.</summary>
    private const float GalaxyDepth = 5000;
    private const float GalaxySquare = 5600;
    private const float GalaxyClearOfSights = 880;
    private const float GalaxyFading = 200;

    private static readonly Vector3 Cold = Light.FromColour(0x6E8CFF);
    private static readonly Vector3 Gold = Light.FromColour(0xFFC98A);

    private readonly Material _star = assets.Material("Stars/FarStar");
    private readonly Material _glow = assets.Material("Particles/Glow");
    private readonly Material _tail = assets.Material("BlackHoles/Debris");

    /// <param name="frame">The picture.</param>
    /// <param name="lights">Of the sector.</param>
    /// <param name="strength">From 0 to 1.</param>
    public void Draw(Frame frame, RegionLights lights, float strength)
    {
        if (new Ray(frame.View.Position, frame.View.Forward).AtHeight(0) is not { } centre) return;
        for (var i = 0; i < 9; i++)
        {
            var (own, place) = Near(centre, GalaxySquare, i, 3);
            DrawGalaxy(frame, own, place, strength);
        }

        for (var i = 0; i < 25; i++)
        {
            var (own, place) = Near(centre, Square, i, 5);
            var (way, region, colour) = lights.FindNearest(place);
            var light = strength * Math.Clamp(Math.Min(way - ClearOfRegions, WayToSight(place) - ClearOfSights) / Fading, 0, 1);
            if (light > 0) DrawThing(frame, own, place, region, colour, 1 - Math.Min(1, way / FarthestColour), light);
        }
    }

    private float WayToSight(Vector3 place)
    {
        var nearest = float.PositiveInfinity;
        foreach (var sight in wonders.Layers[LayerTypeEnum.Space]) nearest = Math.Min(nearest, Vector3.Distance(sight.Place with { Y = 0 }, place));
        return nearest;
    }

    private void DrawThing(Frame frame, int own, Vector3 place, Vector3 region, Vector3 colour, float share, float light)
    {
        switch (own & 3, SeededRandom.Own(own + 8) < 0.5f)
        {
            case (0, _) or (2, true):
                nebulae.Draw(frame, own, place with { Y = -700 }, 620 + 260 * SeededRandom.Own(own + 4), colour, share, light);
                break;
            case (1, true): DrawShell(frame, place with { Y = -500 }, light); break;
            case (3, true): DrawPulsar(frame, own, place with { Y = -400 }, light); break;
            case (3, false): DrawComet(frame, own, place, region, Vector3.Lerp(Cold, colour, share), light); break;
            default: DrawCluster(frame, own, place with { Y = -500 }, light); break;
        }
    }

    /// <summary>Old ones are golden, young ones blue.</summary>
    private void DrawCluster(Frame frame, int own, Vector3 place, float light)
    {
        const float radius = 380;
        if (!frame.View.Sees(place, radius)) return;
        var (middle, edge) = SeededRandom.Own(own + 10) < 0.5f ? (Gold, NebulaPainter.Starlight) : (NebulaPainter.Starlight, Cold);
        frame.Add(_glow, Mesh.Quad, Instance.Sprite(place, radius * 0.34f, middle, 0.30f * light));
        clusters.Draw(frame, place, radius, SeededRandom.Own(own + 11) * MathF.Tau, middle, edge, light);
    }

    /// <summary>What an old star has breathed out. No light is left in its middle, or the player would take it for the core of one of his own.</summary>
    private void DrawShell(Frame frame, Vector3 place, float light)
    {
        const float radius = 360;
        if (frame.View.Sees(place, radius)) shells.Draw(frame, place, radius, 0.75f * light);
    }

    /// <summary>Its two beams go round like those of a lighthouse.</summary>
    private void DrawPulsar(Frame frame, int own, Vector3 place, float light)
    {
        const float reach = 900;
        if (!frame.View.Sees(place, reach)) return;
        var (sin, cos) = MathF.SinCos((float)(frame.Time % 86_400) * 0.9f + SeededRandom.Own(own + 3) * MathF.Tau);
        var core = Vector3.Lerp(Cold, NebulaPainter.Starlight, 0.5f);
        for (var side = -1; side <= 1; side += 2)
        {
            var beam = new Vector3(cos, 0.25f, sin) * (side * reach);
            frame.Add(_tail, Mesh.Quad, Instance.Strand(place, place + beam, 30, Cold * 0.22f, default, light));
            frame.Add(_tail, Mesh.Quad, Instance.Strand(place, place + beam * 0.7f, 9, core * 0.8f, default, light));
        }

        frame.Add(_glow, Mesh.Quad, Instance.Sprite(place, 90, Cold, 0.35f * light));
        frame.Add(_star, Mesh.Quad, Instance.Sprite(place, 22, NebulaPainter.Starlight, 1.3f * light, 0, Vector4.UnitX));
    }

    private void DrawGalaxy(Frame frame, int own, Vector3 place, float light)
    {
        // Deeper down along the line of sight, so that it keeps its place in the picture.
        var at = place + frame.View.Forward * (GalaxyDepth / -frame.View.Forward.Y);
        var radius = 750 + 900 * MathF.Pow(SeededRandom.Own(own + 4), 3);
        if (!frame.View.Sees(at, radius) || new Ray(frame.View.Position, at - frame.View.Position).AtHeight(0) is not { } before) return;
        light *= Math.Clamp((WayToSight(before) - GalaxyClearOfSights) / GalaxyFading, 0, 1); // It would shine through them.
        if (light <= 0) return;
        var (sin, cos) = MathF.SinCos(SeededRandom.Own(own + 6) * MathF.Tau);
        var lean = 0.4f + 0.9f * SeededRandom.Own(own + 5); // Never so far that one sees between its shells.
        var axis = Vector3.Normalize((frame.View.Right * sin + frame.View.Up * cos) * lean - frame.View.Forward);
        galaxies.Draw(frame, at, radius, axis, SeededRandom.Own(own + 7), Vector3.Lerp(Cold, NebulaPainter.Starlight, 0.2f), light);
    }

    /// <summary>It goes round its place in some minutes. Its tail is blown away from the region.</summary>
    private void DrawComet(Frame frame, int own, Vector3 place, Vector3 region, Vector3 colour, float light)
    {
        var turn = (float)(frame.Time % 86_400) * 0.11f + SeededRandom.Own(own + 3) * MathF.Tau;
        var (sin, cos) = MathF.SinCos(turn);
        var at = place + new Vector3(cos * 950, 60, sin * 420);
        var tail = (at - region).Direction() * 520;
        if (!frame.View.Sees(at + tail / 2, 300)) return;
        frame.Add(_tail, Mesh.Quad, Instance.Strand(at, at + tail, 20, Vector3.Lerp(colour, NebulaPainter.Starlight, 0.4f) * 0.8f, default, light));
        frame.Add(_tail, Mesh.Quad, Instance.Strand(at, at + tail * 0.7f + new Vector3(sin * 950, 0, -cos * 420) * 0.2f, 34, colour * 0.35f, default, light));
        frame.Add(_glow, Mesh.Quad, Instance.Sprite(at, 24, Vector3.Lerp(colour, NebulaPainter.Starlight, 0.5f), 1.2f * light));
    }

    /// <summary>A place in one of the squares around a point, and a number of its own. Neighbours differ in its last two bits.</summary>
    /// <param name="centre">The point.</param>
    /// <param name="size">Of a square.</param>
    /// <param name="i">Which of them.</param>
    /// <param name="row">So many are in a row.</param>
    private static (int Own, Vector3 Place) Near(Vector3 centre, float size, int i, int row)
    {
        var (x, z) = ((int)MathF.Floor(centre.X / size) + i / row - row / 2, (int)MathF.Floor(centre.Z / size) + i % row - row / 2);
        var own = (x * 7919 + z * 104_729) * 4096 + ((x + 2 * z) & 3);
        return (own, new Vector3(x + 0.2f + 0.6f * SeededRandom.Own(own + 1), 0, z + 0.2f + 0.6f * SeededRandom.Own(own + 2)) * size);
    }
}
