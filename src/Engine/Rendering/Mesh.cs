namespace Corvamere.Engine;

/// <summary>Triangles. Change the arrays and call <see cref="Set"/>, and the next frame shows it.</summary>
public sealed class Mesh
{
    /// <summary>Corners from -1 to 1 in x and y: what sprites, marks and strands are drawn with.</summary>
    public static readonly Mesh Quad = new(
        [Corner(-1, -1), Corner(1, -1), Corner(1, 1), Corner(-1, 1)],
        [0, 1, 2, 0, 2, 3]);

    public Mesh(MeshVertex[] vertices, ushort[] indices) => (Vertices, Indices) = (vertices, indices);

    public MeshVertex[] Vertices { get; private set; }

    /// <summary>Three for each triangle, clockwise when seen from outside.</summary>
    public ushort[] Indices { get; private set; }

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    public void Set(MeshVertex[] vertices, ushort[] indices)
    {
        (Vertices, Indices) = (vertices, indices);
        Version++;
    }

    private static MeshVertex Corner(float x, float y) => new(new Vector3(x, y, 0), -Vector3.UnitZ, new Vector2(x, y) / 2 + new Vector2(0.5f));
}
