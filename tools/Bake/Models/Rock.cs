/*
 * Starts from a flattened ball, shifts its surface with a few sine waves and carves craters out of
 * it. The waves and places are fixed, so the rock comes out the same each time.
 */
using System.Numerics;
using Corvamere.Engine;
using static Corvamere.Bake.Shapes;

namespace Corvamere.Bake;

/// <summary>A drifting rock with lumps and a few craters. Its radius is about 1.</summary>
internal static class Rock
{
    private static readonly Vector3 Colour = Paint(0x8D86A8);

    /// <summary>
    /// The centres lie close to the surface or outside it, so each ball takes out a bowl.
    /// </summary>
    private static readonly (Vector3 Place, float Radius)[] Craters =
    [
        (new Vector3(0.5f, 0.9f, 0.2f), 0.42f), (new Vector3(-0.9f, 0.3f, 0.5f), 0.46f), (new Vector3(0.3f, -0.6f, 0.9f), 0.44f),
        (new Vector3(0.6f, 0.1f, -0.95f), 0.48f), (new Vector3(-0.4f, -0.95f, -0.4f), 0.4f),
    ];

    public static Mesh Make() => SolidMesher.Make(Shape, new Vector3(-1.15f), new Vector3(1.15f), 13, 1);

    private static Surface Shape(Vector3 p)
    {
        var lumps = 0.13f * MathF.Sin(p.X * 3.1f + 1) * MathF.Sin(p.Y * 2.6f + 2) + 0.08f * MathF.Sin(p.Z * 4.3f + p.X * 2);
        var distance = Ellipsoid(p, new Vector3(1, 0.8f, 0.9f)) + lumps;
        // A negated ball means everything outside it, so Both removes the ball and softens the rim
        // by 0.08.
        foreach (var (place, radius) in Craters) distance = Both(distance, -Sphere(p - place, radius), 0.08f);
        return new Surface(distance, Colour, 0, 0.12f);
    }
}
