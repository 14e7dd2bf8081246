namespace Quenvell.Game;

/// <summary>
/// The bodies of the sights in the deep, about 1 in size. Their texture coordinates say how far along a point is, and how much light runs there.
/// </summary>
internal static class WonderShapes
{
    /// <summary>A corner without a shine of its own.</summary>
    private const uint Dull = 0x00FFFFFF;

    /// <summary>The strings of the knot.</summary>
    public static readonly Mesh[] Strings = [.. Enumerable.Range(0, 4).Select(static number => Tube(150, 5, 0.031f, along => OnString(along, number / 4f)))];

    /// <summary>A ball, to be pressed flat or drawn out.</summary>
    public static readonly Mesh Ball = Surface(14, 6, OnBall, static _ => Vector2.Zero);

    /// <summary>Four lobes around an axis that points at the camera's side.</summary>
    public static readonly Mesh Lobes = Surface(72, 36, static (around, down) =>
    {
        var way = OnBall(around, down);
        return way * (0.04f + 1.92f * MathF.Abs(way.X * way.Z));
    }, static place => new Vector2(place.Length(), 0.5f * place.Length()));

    /// <summary>It narrows on its way down.</summary>
    public static readonly Mesh Funnel = Surface(40, 16, static (around, down) =>
    {
        var (sin, cos) = MathF.SinCos(around * MathF.Tau);
        var radius = 0.10f + 0.90f * MathF.Pow(1 - down, 1.8f);
        return new Vector3(cos * radius, -2.4f * down, sin * radius);
    }, null, twist: 1.0f);

    /// <summary>From -1 to 1, in folds, and down to -1.</summary>
    public static readonly Mesh Curtain = Surface(48, 6, static (along, down) =>
        new Vector3(along * 2 - 1, -1.3f * down, 0.16f * MathF.Sin(along * 11) * (0.4f + 0.6f * down)), null);

    /// <summary>A crystal as high as 1, with a point, and as wide as 0.2.</summary>
    public static readonly Mesh Crystal = MakeCrystal();

    private static Vector3 OnBall(float around, float down)
    {
        var (sin, cos) = MathF.SinCos(-around * MathF.Tau);
        var (wide, high) = MathF.SinCos(down * MathF.PI);
        return new Vector3(cos * wide, high, sin * wide);
    }

    private static Vector3 OnKnot(float along)
    {
        var (sin2, cos2) = MathF.SinCos(2 * along * MathF.Tau);
        var (sin3, cos3) = MathF.SinCos(3 * along * MathF.Tau);
        return new Vector3((2 + cos3) * cos2, sin3, (2 + cos3) * sin2) / 3;
    }

    /// <summary>The strings wind around each other.</summary>
    private static Vector3 OnString(float along, float turned)
    {
        var (aside, up) = Across(OnKnot, along);
        var (sin, cos) = MathF.SinCos((along * 11 + turned) * MathF.Tau);
        return OnKnot(along) + (aside * cos + up * sin) * 0.082f;
    }

    private static (Vector3 Aside, Vector3 Up) Across(Func<float, Vector3> line, float along)
    {
        var way = Vector3.Normalize(line(along + 0.001f) - line(along - 0.001f));
        var aside = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitY));
        return (aside, Vector3.Cross(aside, way));
    }

    private static Mesh Tube(int pieces, int sides, float radius, Func<float, Vector3> line) => Mesh.Sheet(sides, pieces, (around, along) =>
    {
        var (aside, up) = Across(line, along);
        var (sin, cos) = MathF.SinCos(around * MathF.Tau);
        var normal = aside * cos + up * sin;
        return new MeshVertex(line(along) + normal * radius, normal, new Vector2(along, 1), Dull);
    });

    /// <param name="columns">Around it.</param>
    /// <param name="rows">From top to bottom.</param>
    /// <param name="place">Of each of its points.</param>
    /// <param name="light">Its texture coordinates; null if its shader wants to know how far around and down a point is.</param>
    /// <param name="twist">By how much of a turn what streams down goes around.</param>
    private static Mesh Surface(int columns, int rows, Func<float, float, Vector3> place, Func<Vector3, Vector2>? light, float twist = 0) =>
        Mesh.Sheet(columns, rows, (around, down) =>
        {
            const float step = 0.004f;
            var (at, inner) = (place(around, down), Math.Clamp(down, step * 2, 1 - step * 2));
            var (across, along) = (place(around + step, inner) - place(around - step, inner), place(around, inner + step) - place(around, inner - step));
            return new MeshVertex(at, Vector3.Normalize(Vector3.Cross(along, across)), light?.Invoke(at) ?? new Vector2(around + twist * down, down), Dull);
        });

    private static Mesh MakeCrystal()
    {
        const int sides = 6;
        const float shoulder = 0.78f;
        var (vertices, indices) = (new List<MeshVertex>(), new List<ushort>());
        for (var i = 0; i < sides; i++)
        {
            var (left, right) = (Corner(i), Corner(i + 1));
            AddFace(left with { Y = 0 }, right with { Y = 0 }, right, left);
            AddFace(left, right, new Vector3(0.02f, 1, 0.01f));
        }

        return new Mesh([.. vertices], [.. indices]);

        static Vector3 Corner(int number)
        {
            var (sin, cos) = MathF.SinCos(number * MathF.Tau / sides);
            return new Vector3(cos * 0.10f, shoulder + 0.05f * cos, sin * 0.10f);
        }

        // Around its middle, so that its edges can shine.
        void AddFace(params ReadOnlySpan<Vector3> corners)
        {
            var (normal, first, middle) = (Vector3.Normalize(Vector3.Cross(corners[2] - corners[0], corners[1] - corners[0])), vertices.Count, Vector3.Zero);
            for (var i = 0; i < corners.Length; i++)
            {
                middle += corners[i] / corners.Length;
                vertices.Add(new MeshVertex(corners[i], normal, new Vector2(corners[i].Y, 0)));
                foreach (var next in (ReadOnlySpan<int>)[i, corners.Length, (i + 1) % corners.Length]) indices.Add((ushort)(first + next));
            }

            vertices.Add(new MeshVertex(middle, normal, new Vector2(middle.Y, 0), Dull));
        }
    }
}
