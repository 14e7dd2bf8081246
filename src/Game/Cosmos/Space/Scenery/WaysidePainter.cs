namespace Quenvell.Game;

/// <summary>Draws what lies far below the player in a sector: nebulae, star clusters and galaxies.</summary>
public sealed class WaysidePainter(
    RenderAssets assets, StarburstRegionMediator regions, NebulaPainter nebulae, StarClusterStarsMono clusters, GalaxyVisualizationController galaxies)
{
    /// <summary>How far the picture reaches on the plane, relative to the distance of the camera.</summary>
    private const float Sight = 0.76f;

    /// <summary>Greatest distance from its place at which a part of a thing is visible.</summary>
    private const float LargestThing = 1000;

    /// <summary>Size of a square in world units. There is one thing in each square.</summary>
    private const float Square = 1900;

    // Nothing is drawn within this distance of regions. Beyond it, things fade in.
    private const float ClearOfRegions = 800;
    private const float Fading = 500;

    /// <summary>Galaxies are so far below that they seem to follow the player for a while.</summary>
    private const float GalaxyDepth = 5000;
    private const float GalaxySquare = 5600;

    /// <summary>Brightness of everything here. Brighter things would outshine the player's own stars and regions.</summary>
    private const float NebulaLight = 0.45f, ClusterLight = 0.3f, GalaxyLight = 0.7f;

    private const float Faintest = 0.02f;

    private static readonly Vector3 Cold = Light.FromColour(0x6E8CFF);
    private static readonly Vector3 Gold = Light.FromColour(0xFFC98A);

    private readonly Material _glow = assets.Material("Particles/Glow");

    /// <param name="strength">From 0 to 1.</param>
    public void Draw(Frame frame, float strength)
    {
        if (frame.View.FindMiddle() is not { } centre) return;
        var reach = Sight * Vector3.Distance(frame.View.Position, centre) + LargestThing;
        var row = RowFor(reach, GalaxySquare);
        for (var i = 0; i < row * row; i++)
        {
            var (own, place) = Near(centre, GalaxySquare, i, row);
            DrawGalaxy(frame, own, place, GalaxyLight * strength);
        }

        row = RowFor(reach, Square);
        for (var i = 0; i < row * row; i++)
        {
            var (own, place) = Near(centre, Square, i, row);
            var light = strength * Math.Clamp((WayToRegion(place) - ClearOfRegions) / Fading, 0, 1);
            if (light <= Faintest) continue;
            if ((own & 1) == 0) DrawNebula(frame, own, place with { Y = -700 }, light);
            else DrawCluster(frame, own, place with { Y = -500 }, light);
        }
    }

    /// <summary>Returns how many squares in a row cover everything up to this distance from the middle.</summary>
    private static int RowFor(float reach, float size) => 1 + 2 * (int)MathF.Ceiling(reach / size);

    private float WayToRegion(Vector3 place)
    {
        var nearest = float.PositiveInfinity;
        foreach (var region in regions.GetDataFromSave()) nearest = MathF.Min(nearest, Vector3.Distance(region.WorldPosition, place));
        return nearest;
    }

    private void DrawNebula(Frame frame, int own, Vector3 place, float light)
    {
        var radius = 620 + 260 * SeededRandom.PartOf(own + 4);
        nebulae.Draw(frame, own, place, radius, NebulaLight * light);
    }

    /// <summary>Old clusters are golden, young ones are blue.</summary>
    private void DrawCluster(Frame frame, int own, Vector3 place, float light)
    {
        const float radius = 380;
        if (!frame.View.Sees(place, radius)) return;
        var (middle, edge) = SeededRandom.PartOf(own + 10) < 0.5f ? (Gold, NebulaPainter.Starlight) : (NebulaPainter.Starlight, Cold);
        light *= ClusterLight;
        frame.Add(_glow, Instance.Sprite(place, radius * 0.34f, middle, 0.30f * light));
        clusters.Draw(frame, place, radius, SeededRandom.PartOf(own + 11) * MathF.Tau, middle, edge, light);
    }

    private void DrawGalaxy(Frame frame, int own, Vector3 place, float light)
    {
        // Farther along the line of sight, so that the galaxy keeps its place in the picture.
        var at = place + frame.View.Forward * (GalaxyDepth / -frame.View.Forward.Y);
        var radius = 750 + 900 * MathF.Pow(SeededRandom.PartOf(own + 4), 3);
        if (!frame.View.Sees(at, radius) || new Ray(frame.View.Position, at - frame.View.Position).AtHeight(0) is null) return;
        var (sin, cos) = MathF.SinCos(SeededRandom.PartOf(own + 6) * MathF.Tau);
        var lean = 0.4f + 0.9f * SeededRandom.PartOf(own + 5); // A greater angle would show the gaps between the shells.
        var axis = Vector3.Normalize((frame.View.Right * sin + frame.View.Up * cos) * lean - frame.View.Forward);
        galaxies.Draw(frame, at, radius, axis, SeededRandom.PartOf(own + 7), Vector3.Lerp(Cold, NebulaPainter.Starlight, 0.2f), light);
    }

    /// <summary>
    /// Returns a place in one of the squares around a point, and a seed for it. The last two bits of the seed differ between neighbouring squares.
    /// </summary>
    /// <param name="size">Size of a square.</param>
    /// <param name="i">Index of the square.</param>
    /// <param name="row">Number of squares in a row.</param>
    private static (int Own, Vector3 Place) Near(Vector3 centre, float size, int i, int row)
    {
        var x = (int)MathF.Floor(centre.X / size) + i / row - row / 2;
        var z = (int)MathF.Floor(centre.Z / size) + i % row - row / 2;
        var own = (x * 7919 + z * 104_729) * 4096 + ((x + 2 * z) & 3);
        return (own, new Vector3(x + 0.2f + 0.6f * SeededRandom.PartOf(own + 1), 0, z + 0.2f + 0.6f * SeededRandom.PartOf(own + 2)) * size);
    }
}
