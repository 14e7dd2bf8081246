namespace Quenvell.Game;

/// <summary>Meshes of the wonders with a size of about 1. Texture coordinates contain the position along or around the shape, and the depth.</summary>
internal static class WonderShapes
{
    /// <summary>Colour of a vertex that doesn't shine by itself.</summary>
    private const uint Dull = 0x00FFFFFF;

    /// <summary>Height of the knot as a share of its width. A higher knot would have steep strings, which are hard to see from above.</summary>
    private const float Flatness = 0.36f;

    public static readonly Mesh[] Strings = [.. Enumerable.Range(0, 4).Select(static number => MakeString(number / 4f))];

    /// <summary>A funnel that becomes narrower towards the bottom.</summary>
    public static readonly Mesh Funnel = Surface(40, 16, static (around, down) =>
    {
        var (sin, cos) = MathF.SinCos(around * MathF.Tau);
        var radius = 0.10f + 0.90f * MathF.Pow(1 - down, 1.8f);
        return new Vector3(cos * radius, -2.4f * down, sin * radius);
    }, twist: 1);

    /// <summary>A folded curtain. Its X is between -1 and 1, and it hangs down by 1.3.</summary>
    public static readonly Mesh Curtain = Surface(48, 6, static (along, down) =>
        new Vector3(along * 2 - 1, -1.3f * down, 0.16f * MathF.Sin(along * 11) * (0.4f + 0.6f * down)));

    /// <summary>A pointed crystal with a height of 1 and a width of 0.2.</summary>
    public static readonly Mesh Crystal = MakeCrystal();

    private static Vector3 OnKnot(float along)
    {
        var (sin2, cos2) = MathF.SinCos(2 * along * MathF.Tau);
        var (sin3, cos3) = MathF.SinCos(3 * along * MathF.Tau);
        return new Vector3((2 + cos3) * cos2, Flatness * sin3, (2 + cos3) * sin2) / 3;
    }

    /// <summary>Creates one of the strings that wind around each other along the knot. It is a closed ring.</summary>
    private static Mesh MakeString(float turned) => Mesh.Sheet(8, 480, (around, along) =>
    {
        // This direction is also perpendicular to the string, so the mesh has no visible kinks.
        var away = Away(along);
        var way = Vector3.Normalize(Middle(along + 0.0005f) - Middle(along - 0.0005f));
        var (sin, cos) = MathF.SinCos(around * MathF.Tau);
        var normal = Vector3.Normalize(away * cos + Vector3.Cross(away, way) * sin);
        return new MeshVertex(Middle(along) + normal * 0.028f, normal, new Vector2(along, 0), Dull);

        Vector3 Middle(float at) => OnKnot(at) + Away(at) * 0.07f;

        Vector3 Away(float at)
        {
            var forwards = Vector3.Normalize(OnKnot(at + 0.0005f) - OnKnot(at - 0.0005f));
            var up = Vector3.Normalize(Vector3.UnitY - forwards * forwards.Y);
            var far = at + MathF.Sin(3 * at * MathF.Tau) / (6 * MathF.Tau); // Otherwise the string would wind too often in the inner bends.
            var (wound, straight) = MathF.SinCos((far * 7 + turned) * MathF.Tau);
            return up * straight + Vector3.Cross(up, forwards) * wound;
        }
    });

    /// <param name="columns">Number of columns around the surface.</param>
    /// <param name="rows">Number of rows from top to bottom.</param>
    /// <param name="place">Returns the position of a point on the surface.</param>
    /// <param name="twist">Turns that the texture makes from top to bottom.</param>
    private static Mesh Surface(int columns, int rows, Func<float, float, Vector3> place, float twist = 0) =>
        Mesh.Sheet(columns, rows, (around, down) =>
        {
            const float step = 0.004f;
            var at = place(around, down);
            var inner = Math.Clamp(down, step * 2, 1 - step * 2);
            var across = place(around + step, inner) - place(around - step, inner);
            var along = place(around, inner + step) - place(around, inner - step);
            return new MeshVertex(at, Vector3.Normalize(Vector3.Cross(along, across)), new Vector2(around + twist * down, down), Dull);
        });

    private static Mesh MakeCrystal()
    {
        const int sides = 6;
        const float shoulder = 0.78f;
        var (vertices, indices) = (new List<MeshVertex>(), new List<ushort>());
        for (var i = 0; i < sides; i++)
        {
            var (left, right) = (Corner(i), Corner(i + 1));
            AddFace(left.Flat(), right.Flat(), right, left);
            AddFace(left, right, new Vector3(0.02f, 1, 0.01f));
        }

        return new Mesh([.. vertices], [.. indices]);

        static Vector3 Corner(int number)
        {
            var (sin, cos) = MathF.SinCos(number * MathF.Tau / sides);
            return new Vector3(cos * 0.10f, shoulder + 0.05f * cos, sin * 0.10f);
        }

        // Adds a vertex in the middle of the face, so that only the edges shine.
        void AddFace(params ReadOnlySpan<Vector3> corners)
        {
            var normal = Vector3.Normalize(Vector3.Cross(corners[2] - corners[0], corners[1] - corners[0]));
            var first = vertices.Count;
            var middle = Vector3.Zero;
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
