/*
 * Packs a mesh into a Brotli stream and unpacks it again. The file has no markers between its
 * parts, so Read must follow the exact order of Write: counts, then box, positions and normals for
 * each axis, then texture coordinates, colours and indices. Storing one component of all vertices
 * at a time puts similar numbers side by side for the compressor.
 */
using System.IO.Compression;

namespace Corvamere.Engine;

/// <summary>Reads and writes meshes in small files. Positions are stored with 16 bits within the mesh's box, and normals with 8 bits.</summary>
public static class MeshFile
{
    public const string Extension = ".mesh";

    public static byte[] Write(Mesh mesh)
    {
        var low = mesh.Vertices.Aggregate(new Vector3(float.MaxValue), (sum, v) => Vector3.Min(sum, v.Position));
        var size = mesh.Vertices.Aggregate(new Vector3(float.MinValue), (sum, v) => Vector3.Max(sum, v.Position)) - low;
        using var memory = new MemoryStream();
        // Must be disposed before ToArray, as Brotli writes its last bytes only then.
        using (var writer = new BinaryWriter(new BrotliStream(memory, CompressionLevel.SmallestSize)))
        {
            writer.Write(mesh.Vertices.Length);
            writer.Write(mesh.Indices.Length);
            for (var axis = 0; axis < 3; axis++)
            {
                writer.Write(low[axis]);
                writer.Write(size[axis]);
                // Maps the box to 0 to 65535. With low -5 and size 10, position 0 becomes 32768
                // and is read back as about 0.00008. The minimum of 1e-6 avoids dividing zero by
                // zero in a flat mesh.
                foreach (var vertex in mesh.Vertices)
                    writer.Write((ushort)MathF.Round((vertex.Position[axis] - low[axis]) / MathF.Max(size[axis], 1e-6f) * 65535));
                foreach (var vertex in mesh.Vertices) writer.Write((sbyte)MathF.Round(vertex.Normal[axis] * 127));
            }

            for (var axis = 0; axis < 2; axis++)
            {
                // Coordinates outside 0 to 1 are cut off, so textures can't repeat across a stored
                // mesh.
                foreach (var vertex in mesh.Vertices) writer.Write((byte)MathF.Round(Math.Clamp(vertex.Texture[axis], 0, 1) * 255));
            }

            foreach (var vertex in mesh.Vertices) writer.Write(vertex.Colour);
            ushort before = 0;
            foreach (var index in mesh.Indices)
            {
                // Stores the step from the previous index, wrapping at 16 bits: 2 after 5 is
                // stored as 65533, and Read gets 5 + 65533 = 65538, which wraps back to 2.
                writer.Write((ushort)(index - before));
                before = index;
            }
        }

        return memory.ToArray();
    }

    public static Mesh Read(byte[] file)
    {
        // The buffer keeps the many reads of one to four bytes from each going to the
        // decompressor.
        using var reader = new BinaryReader(new BufferedStream(new BrotliStream(new MemoryStream(file), CompressionMode.Decompress), 1 << 16));
        var vertices = new MeshVertex[reader.ReadInt32()];
        var indices = new ushort[reader.ReadInt32()];
        for (var axis = 0; axis < 3; axis++)
        {
            var (low, size) = (reader.ReadSingle(), reader.ReadSingle());
            foreach (ref var vertex in vertices.AsSpan())
            {
                // Position is a property that returns a copy, so one axis is changed in the copy
                // and the whole is put back.
                var place = vertex.Position;
                place[axis] = low + reader.ReadUInt16() / 65535f * size;
                vertex.Position = place;
            }

            foreach (ref var vertex in vertices.AsSpan())
            {
                var normal = vertex.Normal;
                normal[axis] = reader.ReadSByte() / 127f;
                vertex.Normal = normal;
            }
        }

        foreach (ref var vertex in vertices.AsSpan()) vertex.Texture = new Vector2(reader.ReadByte() / 255f, 0);
        foreach (ref var vertex in vertices.AsSpan()) vertex.Texture = vertex.Texture with { Y = reader.ReadByte() / 255f };
        foreach (ref var vertex in vertices.AsSpan()) vertex.Colour = reader.ReadUInt32();
        ushort before = 0;
        foreach (ref var index in indices.AsSpan()) index = before = (ushort)(before + reader.ReadUInt16());
        return new Mesh(vertices, indices);
    }
}
