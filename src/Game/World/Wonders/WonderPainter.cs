namespace Quenvell.Game;

/// <summary>Draws the sights in the deep: all of them below the ground, so that whatever one plays with lies over them.</summary>
public sealed class WonderPainter(RenderAssets assets)
{
    private const int Shoal = 150;
    private const int Sparks = 46;
    private const int Crystals = 15;
    private const int Ribs = 36;
    private const float RibDistance = 1.8f;

    /// <summary>World units a second, for each turn of 1.</summary>
    private const float SwimmerPace = 0.72f;

    private readonly Material _pit = assets.Material("Wonders/Pit");
    private readonly Material _solid = assets.Material("Wonders/Solid");
    private readonly Material _sphere = assets.Material("Wonders/Sphere");
    private readonly Material _shaft = assets.Material("Wonders/Shaft");
    private readonly Material _curtain = assets.Material("Wonders/Curtain");
    private readonly Material _bolt = assets.Material("Wonders/Bolt");
    private readonly Material _light = assets.Material("Wonders/Light");

    public void Draw(Frame frame, in DrawnWonder wonder)
    {
        if (wonder.Kind == WonderKindEnum.Swimmer)
        {
            DrawSwimmer(frame, wonder);
            return;
        }

        // It lies where one looks when one sees the middle of what is below.
        var view = frame.View;
        var mouth = new Ray(view.Position, Vector3.Normalize(wonder.Place - view.Position)).AtHeight(0) ?? wonder.Place;
        if (!view.Sees(mouth, wonder.Size * 1.6f)) return;
        var grain = 0.013f * wonder.Place; // Each has a noise of its own.
        frame.Add(
            _pit, Mesh.Quad, Instance.Mark(mouth, wonder.Size * 1.55f, wonder.Colour, wonder.Shown, free: new Vector4(grain.X, grain.Z, mouth.X, mouth.Z)));
        switch (wonder.Kind)
        {
            case WonderKindEnum.Knot: DrawKnot(frame, wonder); break;
            case WonderKindEnum.Sphere: DrawSphere(frame, wonder); break;
            case WonderKindEnum.Crystals: DrawCrystals(frame, wonder); break;
            case WonderKindEnum.Shaft: DrawShaft(frame, wonder); break;
            case WonderKindEnum.Veil: DrawVeil(frame, wonder); break;
            case WonderKindEnum.Orbital: DrawOrbital(frame, wonder); break;
        }
    }

    private void DrawKnot(Frame frame, in DrawnWonder wonder)
    {
        var pose = Matrix4x4.CreateRotationX(0.22f * MathF.Sin(Turn(frame, 41))) * Matrix4x4.CreateRotationY(Turn(frame, 150));
        for (var i = 0; i < WonderShapes.Strings.Length; i++)
            AddSolid(frame, WonderShapes.Strings[i], pose, wonder, Vector3.Lerp(wonder.Colour, wonder.Light, i / 3f));
        AddLight(frame, wonder, Vector3.Zero, 0.40f, 0.14f);
    }

    private void DrawSphere(Frame frame, in DrawnWonder wonder)
    {
        var breath = 0.5f - 0.5f * MathF.Cos(Turn(frame, 9));
        foreach (var layer in (ReadOnlySpan<float>)[0.30f + 0.05f * breath, 0.60f + 0.08f * breath]) // What is within lies behind the skin.
        {
            var body = Instance.Sprite(wonder.Place, layer * wonder.Size, wonder.Light, wonder.Shown);
            frame.Add(_sphere, Mesh.Quad, body with { C = new Vector4(layer * 900, 0, breath, 0) });
        }

        for (var i = 0; i < Shoal; i++)
        {
            // They swim in three schools, each on a way of its own.
            var (school, own) = (i % 3, SeededRandom.Own(i + 900));
            var turn = Turn(frame, 38 + 13 * school) * (school == 1 ? -1 : 1) + own * 1.9f + school * 2.1f;
            var away = 1.02f + 0.16f * MathF.Sin(turn * 3 + school) + 0.20f * SeededRandom.Own(i + 300) + 0.05f * breath;
            var (sin, cos) = MathF.SinCos(turn);
            var place = new Vector3(cos, 0.45f * MathF.Sin(turn * 2 + school) + 0.25f * (SeededRandom.Own(i + 600) - 0.5f), sin) * away * 0.85f;
            AddLight(frame, wonder, place, 0.008f + 0.008f * own, 1.3f);
        }
    }

    private void DrawCrystals(Frame frame, in DrawnWonder wonder)
    {
        for (var i = 0; i < Crystals; i++)
        {
            var (own, turn) = (SeededRandom.Own(i + 70), i * 2.4f);
            var away = 0.16f * MathF.Sqrt(i) * (0.9f + 0.3f * own);
            var (height, width) = (1.75f - 1.15f * away + 0.3f * own, 1.9f - 0.9f * away + 0.7f * SeededRandom.Own(i + 170));
            var pose = Matrix4x4.CreateScale(width, height, width) * Matrix4x4.CreateRotationY(own * 3) * Matrix4x4.CreateRotationZ(-0.62f * away)
                * Matrix4x4.CreateTranslation(away, -1, 0) * Matrix4x4.CreateRotationY(turn);
            AddSolid(frame, WonderShapes.Crystal, pose, wonder, Vector3.Lerp(wonder.Colour, wonder.Light, own * own));
        }

        AddLight(frame, wonder, new Vector3(0, -0.5f, 0), 0.55f, 0.16f + 0.05f * MathF.Sin(Turn(frame, 7)));
    }

    private void DrawShaft(Frame frame, in DrawnWonder wonder)
    {
        var turn = Turn(frame, 34);
        AddSolid(frame, WonderShapes.Funnel, Matrix4x4.CreateRotationY(turn), wonder, wonder.Colour, _shaft);
        AddSolid(frame, WonderShapes.Funnel, Matrix4x4.CreateScale(0.66f, 0.9f, 0.66f) * Matrix4x4.CreateRotationY(turn * 2), wonder, wonder.Light, _shaft);
        AddLight(frame, wonder, new Vector3(0, -2.3f, 0), 0.30f, 0.5f);
        for (var i = 0; i < Sparks; i++)
        {
            var down = (SeededRandom.Own(i + 20) + (float)(frame.Time / 26 % 1)) % 1;
            var (sin, cos) = MathF.SinCos(SeededRandom.Own(i + 120) * MathF.Tau + 9 * down + turn);
            var radius = 0.10f + 0.86f * MathF.Pow(1 - down, 1.8f);
            AddLight(frame, wonder, new Vector3(cos * radius, -2.4f * down, sin * radius), 0.022f, 1.2f * MathF.Sin(down * MathF.PI));
        }
    }

    private void DrawVeil(Frame frame, in DrawnWonder wonder)
    {
        // It stands across the picture.
        var across = Matrix4x4.CreateRotationY(MathF.PI / 4);
        for (var side = -1; side <= 1; side += 2)
        {
            var spire = Matrix4x4.CreateScale(1.1f, 1.7f, 1.1f) * Matrix4x4.CreateTranslation(side, -1.3f, 0) * across;
            AddSolid(frame, WonderShapes.Crystal, spire, wonder, wonder.Colour);
            AddLight(frame, wonder, Vector3.Transform(new Vector3(side, 0.40f, 0), across), 0.08f, 0.8f);
        }

        AddSolid(frame, WonderShapes.Curtain, Matrix4x4.CreateTranslation(0, 0.35f, 0) * across, wonder, wonder.Colour, _curtain);
        var behind = Matrix4x4.CreateScale(-0.96f, 0.8f, -1.5f) * Matrix4x4.CreateTranslation(0, 0.2f, 0.12f) * across;
        AddSolid(frame, WonderShapes.Curtain, behind, wonder, wonder.Light, _curtain);
        DrawFlash(frame, wonder, across);
    }

    /// <summary>Every few seconds one finds its way from spire to spire.</summary>
    private void DrawFlash(Frame frame, in DrawnWonder wonder, in Matrix4x4 across)
    {
        const float secondsApart = 3.7f, seconds = 0.7f;
        var (number, age) = ((int)(frame.Time / secondsApart % 1000), (float)(frame.Time % secondsApart));
        if (age > seconds || SeededRandom.Own(number) < 0.3f) return;
        var start = wonder.Place + Vector3.Transform(new Vector3(-1, 0.40f, 0), across) * wonder.Size;
        var end = wonder.Place + Vector3.Transform(new Vector3(1, 0.40f - 0.6f * SeededRandom.Own(number + 50), 0), across) * wonder.Size;
        var strength = 2.2f * (1 - age / seconds) * wonder.Shown;
        frame.Add(_bolt, Mesh.Quad, Instance.Strand(start, end, wonder.Size * 0.22f, wonder.Light, wonder.Light, strength, number));
    }

    private void DrawOrbital(Frame frame, in DrawnWonder wonder)
    {
        var pose = Matrix4x4.CreateRotationX(0.35f * MathF.Sin(Turn(frame, 37))) * Matrix4x4.CreateRotationY(Turn(frame, 90));
        AddSolid(frame, WonderShapes.Lobes, pose, wonder, wonder.Colour);
        AddLight(frame, wonder, Vector3.Zero, 0.22f, 1);
    }

    /// <summary>Its ribs follow each other on a wide way around its place, and wave.</summary>
    private void DrawSwimmer(Frame frame, in DrawnWonder wonder)
    {
        var way = Turn(frame, wonder.Size / SwimmerPace);
        for (var i = 0; i < Ribs; i++)
        {
            var (along, at) = (i / (Ribs - 1f), way - RibDistance * i / wonder.Size);
            var place = wonder.Place + OnWay(at) * wonder.Size;
            if (!frame.View.Sees(place, 30)) continue;
            var ahead = Vector3.Normalize(OnWay(at + 0.01f) - OnWay(at - 0.01f));
            var wave = MathF.Sin(Turn(frame, 5) - along * 9);
            var width = 15 * MathF.Pow(MathF.Sin(MathF.PI * MathF.Min(1, 0.12f + along * 0.9f)), 1.6f) + 1.6f * (1 - along) + 0.5f;
            var pose = Matrix4x4.CreateScale(width, 1.4f + 1.6f * (1 - along), 2.1f) * Matrix4x4.CreateRotationZ(0.35f * wave * along)
                * Matrix4x4.CreateWorld(place + new Vector3(0, 3 * wave * along, 0), -ahead, Vector3.UnitY);
            var glow = MathF.Pow(0.5f + 0.5f * MathF.Sin(Turn(frame, 4) - along * 14), 6);
            frame.Add(_solid, WonderShapes.Ball, Instance.Model(pose, new Vector4(Vector3.Lerp(wonder.Colour, wonder.Light, glow), wonder.Shown)));
            if (i % 3 > 0) continue;
            for (var side = -0.9f; side < 1; side += 0.9f) // Lanterns on both fins and along its back.
            {
                var lantern = Instance.Sprite(Vector3.Transform(new Vector3(side, 0.6f, 0), pose), 1.3f, wonder.Light, (0.5f + 1.6f * glow) * wonder.Shown);
                frame.Add(_light, Mesh.Quad, lantern);
            }
        }
    }

    private static Vector3 OnWay(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn);
        return new Vector3(cos, 0, sin) * (1 + 0.32f * MathF.Sin(3 * turn));
    }

    private void AddSolid(Frame frame, Mesh mesh, in Matrix4x4 pose, in DrawnWonder wonder, Vector3 colour, Material? material = null) => frame.Add(
        material ?? _solid, mesh,
        Instance.Model(pose * Matrix4x4.CreateScale(wonder.Size) * Matrix4x4.CreateTranslation(wonder.Place), new Vector4(colour, wonder.Shown)));

    private void AddLight(Frame frame, in DrawnWonder wonder, Vector3 place, float radius, float strength) => frame.Add(
        _light, Mesh.Quad, Instance.Sprite(wonder.Place + place * wonder.Size, radius * wonder.Size, wonder.Light, strength * wonder.Shown));

    /// <summary>How far something has turned that needs so long for each round.</summary>
    private static float Turn(Frame frame, double seconds) => (float)(frame.Time / seconds % 1 * Math.Tau);
}
