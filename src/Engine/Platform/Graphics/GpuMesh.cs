/*
 * Uploads the vertices and indices of a mesh once, then draws them for a range of instances in a
 * buffer that the caller provides. The constructor records the vertex layout in a vertex array.
 * Draw points further attributes of the same array at the instances, anew in each call because
 * buffer and range can differ.
 */
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>A mesh on the graphics card that can be drawn many times in one call.</summary>
internal sealed unsafe class GpuMesh : IDisposable
{
    // The four vectors of an instance start at this attribute in the shaders.
    private const uint FirstInstanceAttribute = 4;

    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly uint _vertices;
    private readonly uint _indices;
    private readonly int _count;

    public GpuMesh(Mesh mesh)
    {
        _count = mesh.Indices.Length;
        Rlgl.EnableVertexArray(_array);
        var size = Unsafe.SizeOf<MeshVertex>();
        fixed (MeshVertex* vertices = mesh.Vertices) _vertices = Rlgl.LoadVertexBuffer(vertices, mesh.Vertices.Length * size, false);
        // The offsets must match MeshVertex: 12, 12 and 8 bytes of floats, then four bytes from 32
        // that reach the shader as 0 to 1.
        Attribute(0, 3, Rlgl.FLOAT, false, size, 0);
        Attribute(1, 3, Rlgl.FLOAT, false, size, 12);
        Attribute(2, 2, Rlgl.FLOAT, false, size, 24);
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, true, size, 32);
        // The vertex array remembers its index buffer, so this must happen while the array is
        // bound.
        fixed (ushort* indices = mesh.Indices) _indices = Rlgl.LoadVertexBufferElement(indices, mesh.Indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Draws instances from a buffer, starting at an index.</summary>
    public void Draw(uint instances, int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.EnableVertexBuffer(instances);
        var size = Unsafe.SizeOf<Instance>();
        for (var i = 0; i < 4; i++)
        {
            var place = FirstInstanceAttribute + (uint)i;
            // Drawing starts at instance 0, so the offset skips the earlier ones. With 64 bytes
            // per instance and first = 10, the third vector starts at 640 + 32 = 672.
            Attribute(place, 4, Rlgl.FLOAT, false, size, first * size + i * 16);
            Rlgl.SetVertexAttributeDivisor(place, 1);
        }

        Rlgl.DrawVertexArrayElementsInstanced(0, _count, null, count);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_indices);
    }

    private static void Attribute(uint place, int numbers, int type, bool normalized, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(place, numbers, type, normalized, stride, offset);
        Rlgl.EnableVertexAttribute(place);
    }
}
