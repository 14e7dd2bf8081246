/*
 * Models the gate as one distance function and meshes it within bounds that leave a small margin
 * around the ring.
 */
using System.Numerics;
using Corvamere.Engine;
using static Corvamere.Bake.Paints;
using static Corvamere.Bake.Shapes;

namespace Corvamere.Bake;

/// <summary>The frame around a singularity: a ring with six lamps.</summary>
internal static class Gate
{
    public static Mesh Make() => SolidMesher.Make(Solid, new Vector3(-3.15f, -0.06f, -3.15f), new Vector3(3.15f, 1.3f, 3.15f), 104);

    private static Surface Solid(Vector3 p)
    {
        // Folds the point into one of six sectors, so each piece placed near +x appears six times.
        var post = Repeat(p, 6);
        // Using the distance from the axis as x sweeps the box into a ring, from 2.41 to 2.83.
        return new Surface(Box(new Vector3(Flat(p) - 2.62f, p.Y - 0.10f, 0), new Vector3(0.21f, 0.14f, 1), 0.09f), Dark, 0, 0.5f)
            .And(new Surface(Box(post - new Vector3(2.70f, 0.24f, 0), new Vector3(0.30f, 0.26f, 0.34f), 0.09f), Steel, 0, 0.5f), 0.04f)
            .And(new Surface(Capsule(post, new Vector3(2.78f, 0.35f, 0), new Vector3(2.56f, 1.02f, 0), 0.15f, 0.05f), White, 0, 0.45f), 0.05f)
            .And(new Surface(Sphere(post - new Vector3(2.52f, 1.12f, 0), 0.085f), Cyan, 1))
            .And(new Surface(Capsule(post, new Vector3(2.99f, 0.30f, -0.12f), new Vector3(2.99f, 0.30f, 0.12f), 0.055f, 0.055f), Amber, 1));
    }
}
