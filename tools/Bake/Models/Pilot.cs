/*
 * Makes four separate meshes, body, head, arm and leg, so that each can turn on its own joint.
 * Every part is a function from a point to a Surface that starts with one large shape and adds
 * smaller ones with And, whose last number softens the joint. Where a detail exists on both sides,
 * the point is folded with Mirror first; details measured from the plain point appear once.
 */
using System.Numerics;
using Corvamere.Engine;
using static Corvamere.Bake.Paints;
using static Corvamere.Bake.Shapes;

namespace Corvamere.Bake;

/// <summary>
/// The astronaut in parts that move by themselves. He faces z with his feet at height 0 and is 1.55 lengths high; limbs and
/// head are counted from the joint that they turn on, limbs hanging down.
/// </summary>
internal static class Pilot
{
    private const float Scale = 7 * 1.22f;

    /// <summary>
    /// Head is described at its height on the body. Adding this to the point moves the joint to the
    /// origin of the mesh, so the head has to be placed at this height again.
    /// </summary>
    private static readonly Vector3 Neck = new(0, 0.93f, 0);

    /// <summary>
    /// The bounds must enclose each piece: the nozzles end at 0.37 - 0.115 = 0.255, just above the
    /// floor of 0.24.
    /// </summary>
    public static Mesh MakeBody() => SolidMesher.Make(p => Trunk(p).And(Pack(p), 0.01f), new Vector3(-0.50f, 0.24f, -0.50f), new Vector3(0.50f, 1.02f, 0.32f), 56, Scale);

    public static Mesh MakeHead() => SolidMesher.Make(p => Head(p + Neck), new Vector3(-0.48f, -0.16f, -0.40f), new Vector3(0.48f, 0.72f, 0.46f), 54, Scale);

    public static Mesh MakeArm() => SolidMesher.Make(Arm, new Vector3(-0.16f, -0.46f, -0.16f), new Vector3(0.16f, 0.14f, 0.16f), 26, Scale);

    public static Mesh MakeLeg() => SolidMesher.Make(Leg, new Vector3(-0.18f, -0.48f, -0.20f), new Vector3(0.18f, 0.16f, 0.26f), 28, Scale);

    /// <summary>
    /// The face of the chest box lies at z 0.26, so the two lamps, centred at 0.262, stick out by
    /// half.
    /// </summary>
    private static Surface Trunk(Vector3 p) =>
        new Surface(Capsule(p, new Vector3(0, 0.50f, 0), new Vector3(0, 0.74f, 0), 0.215f, 0.235f), White, 0, 0.25f)
            .And(new Surface(Torus(p - new Vector3(0, 0.515f, 0), 0.208f, 0.035f), Orange, 0, 0.4f), 0.01f)
            .And(new Surface(Box(p - new Vector3(0, 0.70f, 0.215f), new Vector3(0.10f, 0.065f, 0.045f), 0.025f), Dark, 0, 0.5f), 0.01f)
            .And(new Surface(Sphere(p - new Vector3(0.045f, 0.715f, 0.262f), 0.022f), Cyan, 1))
            .And(new Surface(Sphere(p - new Vector3(-0.04f, 0.715f, 0.262f), 0.018f), Pink, 1))
            .And(new Surface(Torus(p - new Vector3(0, 0.905f, 0), 0.20f, 0.05f), Orange, 0, 0.4f), 0.02f);

    /// <summary>
    /// Adding to the point moves a piece down: the cuff sits 0.225 below the shoulder and the glove
    /// ends at about -0.43.
    /// </summary>
    private static Surface Arm(Vector3 p) =>
        new Surface(Capsule(p, Vector3.Zero, new Vector3(0, -0.24f, 0), 0.100f, 0.084f), White, 0, 0.25f)
            .And(new Surface(Torus(p + new Vector3(0, 0.225f, 0), 0.078f, 0.022f), Orange, 0, 0.4f), 0.01f)
            .And(new Surface(Sphere(p + new Vector3(0, 0.315f, 0), 0.112f), Violet, 0, 0.5f), 0.02f);

    /// <summary>
    /// The boot is set forward by 0.03 to give him toes. Its sole is at -0.335 - 0.108 = -0.443, so
    /// the hip belongs that far above the ground.
    /// </summary>
    private static Surface Leg(Vector3 p) =>
        new Surface(Capsule(p, Vector3.Zero, new Vector3(0, -0.24f, -0.01f), 0.128f, 0.102f), White, 0, 0.25f)
            .And(new Surface(Ellipsoid(p - new Vector3(0, -0.335f, 0.03f), new Vector3(0.125f, 0.108f, 0.168f)), Violet, 0, 0.5f), 0.02f);

    private static Surface Head(Vector3 p)
    {
        var side = Mirror(p);
        var head = p - new Vector3(0, 1.16f, 0.02f);
        // The visor looks up to the camera.
        var visor = Vector3.Transform(head, Matrix4x4.CreateRotationX(0.50f)) - new Vector3(0, 0, 0.120f);
        // The violet frame is wider than the glass but set back, so the glass stands out by 0.035
        // in front. The ear pieces use the folded point, the antenna the plain one, so it stands
        // on one side only.
        return new Surface(Ellipsoid(head, new Vector3(0.345f, 0.325f, 0.335f)), White, 0, 0.45f)
            .And(new Surface(Ellipsoid(visor + new Vector3(0, 0, 0.025f), new Vector3(0.325f, 0.265f, 0.245f)), Violet, 0, 0.5f), 0.01f)
            .And(Visor(visor))
            .And(Crest(head), 0.012f)
            .And(new Surface(Capsule(side, new Vector3(0.335f, 1.14f, 0), new Vector3(0.375f, 1.14f, 0), 0.075f, 0.06f), Orange, 0, 0.4f), 0.01f)
            .And(new Surface(Capsule(p, new Vector3(0.30f, 1.30f, -0.08f), new Vector3(0.36f, 1.56f, -0.12f), 0.016f, 0.010f), Steel), 0.01f)
            .And(new Surface(Sphere(p - new Vector3(0.362f, 1.575f, -0.12f), 0.034f), Pink, 1));
    }

    /// <summary>A band over the helmet, so that he is not a white ball from behind.</summary>
    private static Surface Crest(Vector3 p)
    {
        // Larger than the helmet by 0.017 in each direction, so the band lies on top of it.
        var shell = Ellipsoid(p, new Vector3(0.362f, 0.342f, 0.352f));
        var band = Both(shell, MathF.Abs(p.X) - 0.062f, 0.02f);
        var colour = MathF.Abs(p.X) < 0.024f ? Orange : Violet;
        // Ends the band at z 0.12, before it runs over the visor.
        return new Surface(Both(band, p.Z - 0.12f, 0.03f), colour, 0, 0.5f);
    }

    private static Surface Visor(Vector3 p)
    {
        // Blends from dark at the bottom to blue at the top. The power keeps the lower half dark:
        // the middle gets 0.33 instead of 0.5. Clamping comes first, since a negative number to
        // this power is not a number.
        var height = MathF.Pow(Math.Clamp(p.Y / 0.36f + 0.5f, 0, 1), 1.6f);
        // A slanted reflection that fades smoothly to both sides of its line but stops sharply at
        // x 0.02.
        var streak = p.X < 0.02f ? MathF.Exp(-MathF.Pow((p.X * 0.8f + p.Y - 0.085f) * 26, 2)) : 0;
        var glass = Vector3.Lerp(Vector3.Lerp(Paint(0x120F3A), Paint(0x2E7BFF), height), Paint(0xD8F6FF), streak * 0.9f);
        return new Surface(Ellipsoid(p, new Vector3(0.285f, 0.225f, 0.255f)), glass, 0.25f + 0.25f * streak, 1);
    }

    /// <summary>Two thrusters, wide enough to show beside the body.</summary>
    private static Surface Pack(Vector3 p)
    {
        // Moves the axis of a thruster to x 0 and z 0 but leaves the height alone, so the heights
        // below are those of the body. The outer side reaches 0.435, well past the trunk's 0.235.
        var side = Mirror(p) - new Vector3(0.30f, 0, -0.30f);
        return new Surface(Box(p - new Vector3(0, 0.74f, -0.27f), new Vector3(0.24f, 0.17f, 0.10f), 0.06f), Steel, 0, 0.5f)
            .And(new Surface(Capsule(side, new Vector3(0, 0.60f, 0), new Vector3(0, 0.92f, 0), 0.135f, 0.125f), Violet, 0, 0.6f), 0.015f)
            .And(new Surface(Torus(side - new Vector3(0, 0.84f, 0), 0.128f, 0.026f), Orange, 0, 0.4f), 0.005f)
            .And(new Surface(Torus(side - new Vector3(0, 0.62f, 0), 0.134f, 0.018f), Cyan, 1))
            .And(new Surface(Capsule(side, new Vector3(0, 0.47f, 0), new Vector3(0, 0.37f, 0), 0.08f, 0.115f), Dark, 0, 0.6f), 0.01f);
    }
}
