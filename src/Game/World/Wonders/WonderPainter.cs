/*
 * Draws one wonder for each call of Draw, which scales its colours by how awake it is, finds where
 * the camera's line of sight to it crosses the ground, and adds a mark there, the shape of its
 * kind and, for an awake wonder, rising lights. The shape methods work in the wonder's own units,
 * with its middle at zero and its size as 1; AddBed, AddSolid and AddLight turn these into world
 * positions. No state is kept between pictures: motion comes from the frame's time, and variation
 * from an index given to SeededRandom.
 */
namespace Quenvell.Game;

/// <summary>Draws the wonders below the ground, behind all objects of the game.</summary>
public sealed class WonderPainter(RenderAssets assets)
{
    /// <summary>
    /// Brightness at Awake 0. A knot at Awake 0.5 gets 0.55 + 0.5 * (1.7 - 0.55) = 1.125.
    /// </summary>
    private const float Asleep = 0.55f;

    private const int Shoal = 150;
    private const int Sparks = 46;
    private const int Risen = 34;
    /// <summary>
    /// The index of a crystal also sets its distance from the middle, so a higher number makes the
    /// cluster wider, with ever shorter crystals at its edge.
    /// </summary>
    private const int Crystals = 15;

    /// <summary>Crystals that are higher in the picture are drawn first, since the lower ends of crystals are transparent.</summary>
    private readonly int[] _crystals =
        [.. Enumerable.Range(0, Crystals).OrderBy(static i => MathF.Sqrt(i) * (MathF.Sin(i * Bearing.GoldenAngle) - MathF.Cos(i * Bearing.GoldenAngle)))];

    private readonly Material _pit = assets.Material("Wonders/Pit");
    private readonly Material _bed = assets.Material("Wonders/Bed");
    private readonly Material _string = assets.Material("Wonders/String");
    private readonly Material _crystal = assets.Material("Wonders/Crystal");
    private readonly Material _sphere = assets.Material("Wonders/Sphere");
    private readonly Material _shaft = assets.Material("Wonders/Shaft");
    private readonly Material _curtain = assets.Material("Wonders/Curtain");
    private readonly Material _bolt = assets.Material("Wonders/Bolt");
    private readonly Material _light = assets.Material("Wonders/Light");
    private readonly Material _risen = assets.Material("Particles/Glow");

    public void Draw(Frame frame, in DrawnWonder looks)
    {
        // Without a visitor the wonder is darker than the particles that can be collected. Pale wonders brighten least.
        var shine = float.Lerp(Asleep, looks.Kind is WonderKindEnum.Crystals or WonderKindEnum.Veil ? 1.15f : 1.7f, looks.Awake);
        // Only the shape and the marks use this scaled copy. DrawRisen gets the unscaled looks,
        // since its strength already grows with Awake.
        var wonder = looks with { Colour = looks.Colour * shine, Light = looks.Light * shine };

        var mouth = OnGround(frame.View, wonder.Place);
        // The margin of 1.6 sizes is just more than the mark's radius of 1.55, so the mark doesn't
        // vanish while its edge is still in the picture.
        if (!frame.View.Sees(mouth, wonder.Size * 1.6f)) return;
        AddMark(frame, _pit, wonder, mouth, 1.55f);
        // A kind without a case gets the mark and the rising lights, but no shape.
        switch (wonder.Kind)
        {
            case WonderKindEnum.Knot: DrawKnot(frame, wonder); break;
            case WonderKindEnum.Sphere: DrawSphere(frame, wonder); break;
            case WonderKindEnum.Crystals: DrawCrystals(frame, wonder); break;
            case WonderKindEnum.Shaft: DrawShaft(frame, wonder); break;
            case WonderKindEnum.Veil: DrawVeil(frame, wonder); break;
        }

        if (looks.Awake > 0) DrawRisen(frame, looks, mouth);
    }

    /// <summary>Returns the point on the ground through which the camera sees a place below.</summary>
    private static Vector3 OnGround(CameraView view, Vector3 below) =>
        new Ray(view.Position, Vector3.Normalize(below - view.Position)).AtHeight(0) ?? below;

    private static void AddMark(Frame frame, Material material, in DrawnWonder wonder, Vector3 place, float radius, float light = 1)
    {
        var grain = 0.013f * wonder.Place; // Each wonder has its own noise.
        // Holds the offset of the noise, then the centre of the mark on the ground.
        var free = new Vector4(grain.X, grain.Z, place.X, place.Z);
        frame.Add(material, Instance.Mark(place, wonder.Size * radius, wonder.Colour * light, wonder.Shown, free: free));
    }

    /// <summary>Draws the ground on which the wonder stands.</summary>
    private void AddBed(Frame frame, in DrawnWonder wonder, Vector3 place, float radius, float light = 1) =>
        AddMark(frame, _bed, wonder, OnGround(frame.View, wonder.Place + place * wonder.Size), radius, light);

    /// <summary>Lights rise through the ground and circle around the pilot.</summary>
    private void DrawRisen(Frame frame, in DrawnWonder wonder, Vector3 mouth)
    {
        for (var i = 0; i < Risen; i++)
        {
            // The offsets are further apart than the number of lights, so the two series of seeds
            // don't overlap.
            var (own, other) = (SeededRandom.PartOf(i + 40), SeededRandom.PartOf(i + 240));
            // Each light starts at its own height and needs 5 + 3 * other seconds to rise. With
            // own 0.25 and other 0, it is at 0.25 + 0.2 = 0.45 after 6 seconds. The remainder is
            // taken as a double, since a float would make the motion jerky at large times.
            var up = (own + (float)(frame.Time / (5 + 3 * other) % 1)) % 1;
            var (sin, cos) = MathF.SinCos(i * Bearing.GoldenAngle + 1.6f * up + Turn(frame, 40));
            // The square root spreads the lights evenly over the area instead of crowding them in
            // the middle. They draw together by up to 35% on their way up.
            var radius = wonder.Size * (0.25f + 0.75f * MathF.Sqrt(other)) * (1 - 0.35f * up);
            // The height goes from -2 to 24 in world units, whatever the size of the wonder.
            var place = mouth + new Vector3(cos * radius, 26 * up - 2, sin * radius);
            // The sine is 0 at both ends of the way, which hides the jump from the top back to the
            // bottom.
            var strength = 1.5f * wonder.Awake * MathF.Sin(up * MathF.PI);
            frame.Add(_risen, Instance.Sprite(place, 0.35f + 0.5f * own, Vector3.Lerp(wonder.Colour, wonder.Light, other), strength));
        }
    }

    private void DrawKnot(Frame frame, in DrawnWonder wonder)
    {
        AddBed(frame, wonder, new Vector3(0, -0.5f, 0), 1.2f, 0.3f);
        // The left matrix acts first: the knot tilts by up to 0.1 radians, and the tilted knot is
        // then turned.
        var pose = Matrix4x4.CreateRotationX(0.1f * MathF.Sin(Turn(frame, 41))) * Matrix4x4.CreateRotationY(Turn(frame, 150));
        // There are four strings, so i / 3 runs from 0 to 1, from the main colour to that of the
        // lights. Another number of strings needs another divisor.
        for (var i = 0; i < WonderShapes.Strings.Length; i++)
            AddSolid(frame, WonderShapes.Strings[i], pose, wonder, Vector3.Lerp(wonder.Colour, wonder.Light, i / 3f), _string);
        AddLight(frame, wonder, Vector3.Zero, 0.40f + 0.35f * wonder.Awake, 0.14f + 0.10f * wonder.Awake);
    }

    private void DrawSphere(Frame frame, in DrawnWonder wonder)
    {
        // Swings between 0 and 1 every 9 seconds. A fully awake wonder only swings between 0.7 and
        // 1, so it stays almost fully expanded.
        var breath = float.Lerp(0.5f - 0.5f * MathF.Cos(Turn(frame, 9)), 1, 0.7f * wonder.Awake);
        foreach (var layer in (ReadOnlySpan<float>)[0.30f + 0.05f * breath, 0.60f + 0.08f * breath]) // The inner sphere is drawn first, behind the outer one.
        {
            var body = Instance.Sprite(wonder.Place, layer * wonder.Size, wonder.Light, wonder.Shown);
            frame.Add(_sphere, body with { C = new Vector4(layer * 900, 0, breath, 0) });
        }

        for (var i = 0; i < Shoal; i++)
        {
            // The lights move in three groups, each on its own path.
            var school = i % 3;
            var own = SeededRandom.PartOf(i + 900);
            // Turn jumps from a full turn back to 0. Nobody sees this as long as its angle is only
            // multiplied by whole numbers, as here and in the two sines below.
            var turn = Turn(frame, 38 + 13 * school) * (school == 1 ? -1 : 1) + own * 1.9f + school * 2.1f;
            var away = 1.02f - 0.22f * wonder.Awake + 0.16f * MathF.Sin(turn * 3 + school) + 0.20f * SeededRandom.PartOf(i + 300) + 0.05f * breath;
            var (sin, cos) = MathF.SinCos(turn);
            var place = new Vector3(cos, 0.45f * MathF.Sin(turn * 2 + school) + 0.25f * (SeededRandom.PartOf(i + 600) - 0.5f), sin) * away * 0.85f;
            // Squaring favours small lights: own 0.5 gives a radius of 0.0075, halfway would be
            // 0.010.
            AddLight(frame, wonder, place, 0.005f + 0.010f * own * own, 1.4f);
        }
    }

    private void DrawCrystals(Frame frame, in DrawnWonder wonder)
    {
        AddBed(frame, wonder, -Vector3.UnitY, 1.7f);
        // The final rotation puts a crystal at X = away * cos(turn) and Z = -away * sin(turn), so
        // the sorted order begins with the largest X + Z, leaving aside the seeded part of the
        // distance. If the placing changes, the sort key must change too.
        foreach (var i in _crystals)
        {
            var own = SeededRandom.PartOf(i + 70);
            var turn = i * Bearing.GoldenAngle;
            var away = 0.16f * MathF.Sqrt(i) * (0.9f + 0.3f * own);
            // Crystals become shorter towards the edge. With own 0.5, the first has a height of
            // 1.9, and the last, at a distance of 0.63, one of about 1.18.
            var height = 1.75f - 1.15f * away + 0.3f * own;
            var width = 1.9f - 0.9f * away + 0.7f * SeededRandom.PartOf(i + 170);
            // The order matters: the crystal is scaled and spun around its own axis, leans
            // outwards, moves out and down to the bed, and only then turns around the middle. This
            // way each one leans away from the centre.
            var pose = Matrix4x4.CreateScale(width, height, width) * Matrix4x4.CreateRotationY(own * 3) * Matrix4x4.CreateRotationZ(-0.62f * away)
                * Matrix4x4.CreateTranslation(away, -1, 0) * Matrix4x4.CreateRotationY(turn);
            // The sixth power turns the sine into a short flash every 2.6 seconds. It reaches
            // crystals further out later, so a wave runs outwards.
            var chime = wonder.Awake * MathF.Pow(0.5f + 0.5f * MathF.Sin(Turn(frame, 2.6) - 5 * away), 6);
            AddSolid(frame, WonderShapes.Crystal, pose, wonder, Vector3.Lerp(wonder.Colour, wonder.Light, own * own) * (1 + 0.9f * chime), _crystal);
        }

        AddLight(frame, wonder, new Vector3(0, -0.5f, 0), 0.55f, 0.16f + 0.05f * MathF.Sin(Turn(frame, 7)) + 0.06f * wonder.Awake);
    }

    private void DrawShaft(Frame frame, in DrawnWonder wonder)
    {
        var turn = Turn(frame, 34);
        AddSolid(frame, WonderShapes.Funnel, Matrix4x4.CreateRotationY(turn), wonder, wonder.Colour, _shaft);
        AddSolid(frame, WonderShapes.Funnel, Matrix4x4.CreateScale(0.66f, 0.9f, 0.66f) * Matrix4x4.CreateRotationY(turn * 2), wonder, wonder.Light, _shaft);
        AddLight(frame, wonder, new Vector3(0, -2.3f, 0), 0.30f + 0.35f * wonder.Awake, 0.5f);
        for (var i = 0; i < Sparks; i++)
        {
            // All sparks share a cycle of 26 seconds, each with its own start.
            var down = (SeededRandom.PartOf(i + 20) + (float)(frame.Time / 26 % 1)) % 1;
            var (sin, cos) = MathF.SinCos(SeededRandom.PartOf(i + 120) * MathF.Tau + 9 * down + turn);
            // Follows the radius and depth of WonderShapes.Funnel, slightly inside its wall. Both
            // must be changed together.
            var radius = 0.10f + 0.86f * MathF.Pow(1 - down, 1.8f);
            AddLight(frame, wonder, new Vector3(cos * radius, -2.4f * down, sin * radius), 0.022f, 1.2f * MathF.Sin(down * MathF.PI));
        }
    }

    private void DrawVeil(Frame frame, in DrawnWonder wonder)
    {
        // The veil is parallel to the screen.
        var across = Matrix4x4.CreateRotationY(MathF.PI / 4);
        for (var side = -1; side <= 1; side += 2)
        {
            // The spire is 1.7 high and begins at -1.3, so its tip is at 0.40. The light below and
            // the ends of the lightning rely on this height.
            var spire = Matrix4x4.CreateScale(1.1f, 1.7f, 1.1f) * Matrix4x4.CreateTranslation(side, -1.3f, 0) * across;
            AddBed(frame, wonder, Vector3.Transform(new Vector3(side, -1.25f, 0), across), 0.4f);
            AddSolid(frame, WonderShapes.Crystal, spire, wonder, wonder.Colour, _crystal);
            AddLight(frame, wonder, Vector3.Transform(new Vector3(side, 0.40f, 0), across), 0.08f, 0.8f);
        }

        AddSolid(frame, WonderShapes.Curtain, Matrix4x4.CreateTranslation(0, 0.35f, 0) * across, wonder, wonder.Colour, _curtain);
        // Negative X and Z together make a half turn, not a mirror image, so the triangles keep
        // their winding while the folds differ from those in front.
        var behind = Matrix4x4.CreateScale(-0.96f, 0.8f, -1.5f) * Matrix4x4.CreateTranslation(0, 0.2f, 0.12f) * across;
        AddSolid(frame, WonderShapes.Curtain, behind, wonder, wonder.Light, _curtain);
        DrawFlash(frame, wonder, across);
    }

    /// <summary>Draws a bolt of lightning between the spires every few seconds.</summary>
    private void DrawFlash(Frame frame, in DrawnWonder wonder, in Matrix4x4 across)
    {
        const float secondsApart = 3.7f, seconds = 0.7f;
        // Stays the same during one flash, so its seeded choices don't flicker. It starts again at
        // 0 after 1000 flashes.
        var number = (int)(frame.Time / secondsApart % 1000);
        var age = (float)(frame.Time % secondsApart);
        // Wonders that are less than half awake leave out the flashes whose seed is below 0.3.
        if (age > seconds || (SeededRandom.PartOf(number) < 0.3f && wonder.Awake < 0.5f)) return;
        var start = wonder.Place + Vector3.Transform(new Vector3(-1, 0.40f, 0), across) * wonder.Size;
        var end = wonder.Place + Vector3.Transform(new Vector3(1, 0.40f - 0.6f * SeededRandom.PartOf(number + 50), 0), across) * wonder.Size;
        // Fades in a straight line. At 8.0 seconds, flash 2 has an age of 0.6, which leaves 0.9 *
        // (1 - 0.6 / 0.7), or about 0.13.
        var strength = 0.9f * (1 - age / seconds) * wonder.Shown;
        frame.Add(_bolt, Instance.Strand(start, end, wonder.Size * 0.22f, wonder.Light, wonder.Light, strength, number));
    }

    /// <summary>
    /// The pose comes first, in the wonder's own units, then its size and at last its place. Any
    /// other order would scale the place as well.
    /// </summary>
    private static void AddSolid(Frame frame, Mesh mesh, in Matrix4x4 pose, in DrawnWonder wonder, Vector3 colour, Material material) => frame.Add(
        material, mesh,
        Instance.Model(pose * Matrix4x4.CreateScale(wonder.Size) * Matrix4x4.CreateTranslation(wonder.Place), new Vector4(colour, wonder.Shown)));

    /// <summary>
    /// Place and radius are shares of the wonder's size. Strength is multiplied by Shown, so lights
    /// fade together with the solid parts.
    /// </summary>
    private void AddLight(Frame frame, in DrawnWonder wonder, Vector3 place, float radius, float strength) => frame.Add(
        _light, Instance.Sprite(wonder.Place + place * wonder.Size, radius * wonder.Size, wonder.Light, strength * wonder.Shown));

    /// <summary>Angle in radians of something that needs so many seconds for a full turn.</summary>
    private static float Turn(Frame frame, double seconds) => (float)(frame.Time / seconds % 1 * Math.Tau);
}
