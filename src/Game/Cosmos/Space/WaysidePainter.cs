namespace Quenvell.Game;

/// <summary>
/// Draws what the player passes on his way over a sector: clusters of old stars, veils of gas, drifting rocks and comets. All of it takes on the colour of
/// the region that is near, so that he can steer by eye.
/// </summary>
public sealed class WaysidePainter(RenderAssets assets)
{
    /// <summary>There is one thing in each square of this size.</summary>
    private const float Square = 1250;

    /// <summary>So many squares around the one that is looked at are drawn.</summary>
    private const int Sight = 2;

    // The surroundings of a region belong to what is there.
    private const float Clear = 1000;
    private const float Fading = 500;

    /// <summary>From here on nothing has the colour of a region.</summary>
    private const float FarthestColour = 6000;

    private const int Stars = 26;
    private const int Rocks = 8;
    private const int RocksOfBelt = 260;
    private const float HalfWidthOfBelt = 75;

    private static readonly Vector3 Cold = Light.FromColour(0x6E8CFF);
    private static readonly Vector3 White = new(1, 0.95f, 0.9f);

    private readonly Material _star = assets.Material("Stars/FarStar");
    private readonly Material _glow = assets.Material("Particles/Glow");
    private readonly Material _veil = assets.Material("Space/Veil");
    private readonly Material _tail = assets.Material("BlackHoles/Debris");
    private readonly Material _solid = assets.Material("Rendering/Solid");
    private readonly Mesh _rock = assets.Mesh("Space/Rock");

    /// <param name="frame">The picture.</param>
    /// <param name="lights">Of the sector.</param>
    /// <param name="strength">From 0 to 1.</param>
    public void Draw(Frame frame, RegionLights lights, float strength)
    {
        if (new Ray(frame.View.Position, frame.View.Forward).AtHeight(0) is not { } centre) return;
        var (middleX, middleZ) = ((int)MathF.Floor(centre.X / Square), (int)MathF.Floor(centre.Z / Square));
        for (var x = middleX - Sight; x <= middleX + Sight; x++)
        {
            for (var z = middleZ - Sight; z <= middleZ + Sight; z++)
            {
                var own = (x * 7919 + z) * 104_729;
                var place = new Vector3(x + 0.2f + 0.6f * SeededRandom.Own(own + 1), 0, z + 0.2f + 0.6f * SeededRandom.Own(own + 2)) * Square;
                var (way, region, colour) = lights.FindNearest(place);
                var light = strength * Math.Clamp((way - Clear) / Fading, 0, 1);
                if (light > 0) DrawThing(frame, own, place, region, Vector3.Lerp(colour, Cold, Math.Min(1, way / FarthestColour)), light);
            }
        }
    }

    /// <summary>Rocks that circle a star outside all of its planets: there the system ends.</summary>
    /// <param name="frame">The picture.</param>
    /// <param name="star">Where it is.</param>
    /// <param name="radius">Of the middle of the belt.</param>
    /// <param name="strength">From 0 to 1.</param>
    public void DrawBelt(Frame frame, Vector3 star, float radius, float strength)
    {
        var time = (float)(frame.Time % 86_400);
        for (var i = 0; i < RocksOfBelt; i++)
        {
            var (first, second, third) = (SeededRandom.Own(i), SeededRandom.Own(i + 1000), SeededRandom.Own(i + 2000));
            var aside = (second + third - 1) * HalfWidthOfBelt;
            var (sin, cos) = MathF.SinCos((i + first) * MathF.Tau / RocksOfBelt + time * 0.004f);
            var size = (2 + 8 * first * first * first) * strength;
            var at = star + new Vector3(cos * (radius + aside), (third - 0.5f) * 30, sin * (radius + aside));
            if (frame.View.Sees(at, size)) DrawRock(frame, at, size, new Vector3(first, second, third), time, Cold);
        }
    }

    private void DrawThing(Frame frame, int own, Vector3 place, Vector3 region, Vector3 colour, float light)
    {
        var kind = SeededRandom.Own(own);
        if (kind < 0.32f) DrawCluster(frame, own, place with { Y = -500 }, colour, light);
        else if (kind < 0.62f) DrawVeil(frame, own, place with { Y = -700 }, colour, light);
        else if (kind < 0.82f) DrawRocks(frame, own, place, colour, light);
        else if (kind < 0.94f) DrawComet(frame, own, place, region, colour, light);
    }

    private void DrawCluster(Frame frame, int own, Vector3 place, Vector3 colour, float light)
    {
        const float radius = 260;
        if (!frame.View.Sees(place, radius)) return;
        frame.Add(_glow, Mesh.Quad, Instance.Sprite(place, radius * 0.55f, colour, 0.11f * light));
        for (var i = 0; i < Stars; i++)
        {
            var (far, turn, up) = (SeededRandom.Own(own + i + 10), SeededRandom.Own(own + i + 110) * MathF.Tau, SeededRandom.Own(own + i + 210) - 0.5f);
            var (sin, cos) = MathF.SinCos(turn);
            var size = 3.5f + 8 * MathF.Pow(SeededRandom.Own(own + i + 310), 4);
            var at = place + new Vector3(cos, up, sin) * (radius * far * far);
            var look = new Vector4(size > 7 ? 0.8f : 0.2f, 0, 0, 0);
            frame.Add(_star, Mesh.Quad, Instance.Sprite(at, size, Vector3.Lerp(colour, White, 0.3f + 0.6f * up), 0.75f * light, far * 40, look));
        }
    }

    private void DrawVeil(Frame frame, int own, Vector3 place, Vector3 colour, float light)
    {
        var (sin, cos) = MathF.SinCos(SeededRandom.Own(own + 3) * MathF.Tau);
        var half = new Vector3(cos, 0, sin) * (650 + 350 * SeededRandom.Own(own + 4));
        if (frame.View.Sees(place, half.Length()))
        {
            frame.Add(
                _veil, Mesh.Quad,
                Instance.Strand(place - half, place + half, 330, Vector3.Lerp(colour, Cold, 0.5f), colour, 0.5f * light, SeededRandom.Own(own + 5)));
        }
    }

    private void DrawRocks(Frame frame, int own, Vector3 place, Vector3 colour, float light)
    {
        const float radius = 330;
        if (!frame.View.Sees(place, radius)) return;
        var time = (float)(frame.Time % 86_400);
        for (var i = 0; i < Rocks; i++)
        {
            var (first, second, third) = (SeededRandom.Own(own + i + 10), SeededRandom.Own(own + i + 110), SeededRandom.Own(own + i + 210));
            var size = 9 + 30 * third * third * third;
            var at = place + new Vector3((first * 2 - 1) * radius, (second - 0.7f) * 260, (third * 5 % 2 - 1) * radius);
            DrawRock(frame, at, size * light, new Vector3(first, second, third), time, colour);
        }
    }

    /// <param name="frame">The picture.</param>
    /// <param name="place">Its middle.</param>
    /// <param name="size">About its radius.</param>
    /// <param name="own">What makes it another one than the next.</param>
    /// <param name="time">Seconds that it has turned.</param>
    /// <param name="colour">Of the light around it.</param>
    private void DrawRock(Frame frame, Vector3 place, float size, Vector3 own, float time, Vector3 colour)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(own + new Vector3(0.1f)), time * (0.5f - own.Z) + own.X * 9);
        var shape = Matrix4x4.CreateScale(size * new Vector3(1, 0.7f + 0.3f * own.X, 0.8f + 0.5f * own.Y)) * Matrix4x4.CreateFromQuaternion(turn);
        frame.Add(_solid, _rock, Instance.Model(shape * Matrix4x4.CreateTranslation(place), new Vector4(Vector3.Lerp(Vector3.One, colour, 0.2f), 0.16f)));
    }

    /// <summary>It goes round its place in some minutes. Its tail is blown away from the region.</summary>
    private void DrawComet(Frame frame, int own, Vector3 place, Vector3 region, Vector3 colour, float light)
    {
        var turn = (float)(frame.Time % 86_400) * 0.11f + SeededRandom.Own(own + 3) * MathF.Tau;
        var (sin, cos) = MathF.SinCos(turn);
        var at = place + new Vector3(cos * 950, 60, sin * 420);
        var tail = (at - region).Direction() * 520;
        if (!frame.View.Sees(at + tail / 2, 300)) return;
        frame.Add(_tail, Mesh.Quad, Instance.Strand(at, at + tail, 20, Vector3.Lerp(colour, White, 0.4f) * 0.8f, default, light));
        frame.Add(_tail, Mesh.Quad, Instance.Strand(at, at + tail * 0.7f + new Vector3(sin * 950, 0, -cos * 420) * 0.2f, 34, colour * 0.35f, default, light));
        frame.Add(_glow, Mesh.Quad, Instance.Sprite(at, 24, Vector3.Lerp(colour, White, 0.5f), 1.2f * light));
    }
}
