using System.Numerics;
using Corvamere.Engine;
using static Corvamere.Bake.Paints;
using static Corvamere.Bake.Shapes;

namespace Corvamere.Bake;

/// <summary>A box with a lid and a golden ribbon, tied into a bow. Its half width is 1.</summary>
internal static class Gift
{
    private static readonly Vector3 Gold = Paint(0xFFC23D);

    public static Mesh Make() => SolidMesher.Make(Shape, new Vector3(-1.16f, -1, -1.16f), new Vector3(1.16f, 1.6f, 1.16f), 76, 1);

    private static Surface Shape(Vector3 p)
    {
        var level = Vector3.Abs(p);
        var across = MathF.Min(level.X, level.Z); // From the nearer one of the two ribbons that cross on the lid.
        var body = Box(p + new Vector3(0, 0.14f, 0), new Vector3(0.94f, 0.78f, 0.94f), 0.10f);
        var lid = Box(p - new Vector3(0, 0.58f, 0), new Vector3(1.06f, 0.20f, 1.06f), 0.08f);
        var wrapped = MathF.Min(body, lid) - 0.035f;
        return new Surface(body, Violet, 0.05f, 0.6f)
            .And(new Surface(lid, White, 0, 0.6f), 0.01f)
            .And(new Surface(Both(wrapped, across - 0.17f, 0.02f), Gold, 0.12f, 0.8f), 0.01f)
            .And(new Surface(Bow(p - new Vector3(0, 0.84f, 0)), Gold, 0.12f, 0.8f), 0.02f);
    }

    private static float Bow(Vector3 p)
    {
        var side = Mirror(p) - new Vector3(0.40f, 0.30f, 0);
        var leaning = new Vector3(side.X * 0.80f + side.Y * 0.60f, side.Z, side.Y * 0.80f - side.X * 0.60f); // A loop that stands upright.
        var loop = Torus(leaning * new Vector3(0.8f, 0.55f, 1.15f), 0.28f, 0.075f);
        return MathF.Min(loop, Ellipsoid(p - new Vector3(0, 0.10f, 0), new Vector3(0.17f, 0.15f, 0.17f)));
    }
}
