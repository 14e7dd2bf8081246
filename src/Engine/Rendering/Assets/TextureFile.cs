/*
 * Packs a texture's size, format and pixels into a Brotli stream, which Read takes apart in the
 * same order. The format is stored as its enum number, so reordering TextureFormat would change
 * what existing files mean.
 */
using System.IO.Compression;

namespace Corvamere.Engine;

/// <summary>Reads and writes repeating textures in small files.</summary>
public static class TextureFile
{
    public const string Extension = ".texture";

    public static byte[] Write(Texture texture)
    {
        using var memory = new MemoryStream();
        using (var writer = new BinaryWriter(new BrotliStream(memory, CompressionLevel.SmallestSize)))
        {
            writer.Write(texture.Width);
            writer.Write(texture.Height);
            writer.Write((int)texture.Format);
            // Needs pixels in memory; a texture with null Pixels can't be written.
            writer.Write(texture.Pixels!.Length);
            writer.Write(texture.Pixels);
        }

        return memory.ToArray();
    }

    public static Texture Read(byte[] file)
    {
        using var reader = new BinaryReader(new BrotliStream(new MemoryStream(file), CompressionMode.Decompress));
        var width = reader.ReadInt32();
        var height = reader.ReadInt32();
        var format = (TextureFormat)reader.ReadInt32();
        var pixels = new byte[reader.ReadInt32()];
        // Throws if the file ends early, rather than leaving the remaining pixels at zero.
        reader.BaseStream.ReadExactly(pixels);
        return new Texture(width, height, format, pixels) { Repeats = true, HasMipmaps = true };
    }
}
