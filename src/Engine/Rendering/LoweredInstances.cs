namespace Corvamere.Engine;

/// <summary>Lowers instances to the height at which a camera shows them.</summary>
internal static class LoweredInstances
{
    /// <summary>Returns whether the instances were lowered. If not, the shader must do it.</summary>
    public static bool Lower(this Lowering lowering, Span<Instance> instances, Mesh mesh, in CameraView view)
    {
        if (lowering == Lowering.Corners || (lowering == Lowering.Mark && mesh != Mesh.Quad)) return false;
        foreach (ref var instance in instances)
        {
            var (a, b, c, d) = instance;
            instance = lowering switch
            {
                Lowering.Solid => instance with { B = b with { W = view.Sunk(new Vector3(a.W, b.W, c.W)).Y } },
                Lowering.Ends => instance with { A = Lowered(a, view), B = Lowered(b, view) },
                Lowering.Strand => instance with { A = Lowered(a, view), D = d with { Y = Lowered(a + d, view).Y - Lowered(a, view).Y } },
                _ => instance with { A = Lowered(a, view) },
            };
        }

        return true;
    }

    private static Vector4 Lowered(Vector4 place, in CameraView view) => place with { Y = view.Sunk(place.AsVector3()).Y };
}
