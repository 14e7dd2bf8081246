/*
 * Draws the sign over a tile, packs the pixels as a PNG and writes it behind a 22-byte header as
 * an icon with a single picture. Save composes the picture from Shrink and Tile and passes it to
 * Encode, which builds its chunks with Chunk and their checksums with Sum.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Numerics;
using System.Text;

namespace Corvamere.Tools;

/// <summary>Writes the icon of the program and its window: three quarks on a dark tile.</summary>
internal static class Icon
{
    private const int HeaderSize = 22;

    public static void Save(string file, Func<Vector2, Vector4> sign)
    {
        var picture = Encode(Picture.Draw(p => Paint.Over(Shrink(p, sign), Tile(p))));
        var header = new byte[HeaderSize];
        header[2] = 1;
        header[4] = 1;
        header[6] = Picture.Side;
        header[7] = Picture.Side;
        header[10] = 1;
        header[12] = 32;
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(14), picture.Length);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(18), HeaderSize);
        File.WriteAllBytes(file, [.. header, .. picture]);
    }

    /// <summary>
    /// Dividing by 0.86 makes the sign smaller: the point 0.43 of the tile shows 0.5 of the sign.
    /// From 0.9 outwards the sign isn't asked.
    /// </summary>
    private static Vector4 Shrink(Vector2 p, Func<Vector2, Vector4> sign) => MathF.Max(MathF.Abs(p.X), MathF.Abs(p.Y)) < 0.9f ? sign(p / 0.86f) : Vector4.Zero;

    private static Vector4 Tile(Vector2 p)
    {
        var shape = Shapes.Rectangle(p, 0, 0, 1, 1, 0.3f);
        var colour = Vector3.Lerp(Paint.Rgb(0x4A36A8), Paint.Rgb(0x120C33), Paint.Clamp(p.Y * 0.5f + 0.5f));
        return Paint.Solid(Vector3.Lerp(Paint.Rgb(0x9D8DFF), colour, Paint.Smooth(-0.02f, -0.09f, shape)), Paint.Edge(shape));
    }

    private static byte[] Encode(byte[] premultiplied)
    {
        var rows = new MemoryStream();
        // The packer has to be disposed before rows is read, since that writes the end of the
        // compressed data.
        using (var packer = new ZLibStream(rows, CompressionLevel.SmallestSize, leaveOpen: true))
        {
            for (var i = 0; i < premultiplied.Length; i += 4)
            {
                if (i % (Picture.Side * 4) == 0) packer.WriteByte(0);
                var cover = premultiplied[i + 3];
                // PNG stores colours that aren't multiplied by alpha: 64 at cover 128 becomes 127.
                // Cover 0 is handled apart, as it would divide by zero.
                for (var channel = 0; channel < 3; channel++)
                    packer.WriteByte((byte)(cover == 0 ? 0 : Math.Min(255, premultiplied[i + channel] * 255 / cover)));
                packer.WriteByte(cover);
            }
        }

        // Only the lowest byte of width and height is set, so the side has to stay below 256.
        var size = new byte[13];
        size[3] = Picture.Side;
        size[7] = Picture.Side;
        size[8] = 8;
        size[9] = 6;
        return [0x89, .. "PNG\r\n\x1A\n"u8, .. Chunk("IHDR", size), .. Chunk("IDAT", rows.ToArray()), .. Chunk("IEND", [])];
    }

    private static byte[] Chunk(string name, byte[] content)
    {
        // The checksum covers name and content, the length only the content.
        byte[] named = [.. Encoding.ASCII.GetBytes(name), .. content];
        var (length, sum) = (new byte[4], new byte[4]);
        BinaryPrimitives.WriteInt32BigEndian(length, content.Length);
        BinaryPrimitives.WriteUInt32BigEndian(sum, Sum(named));
        return [.. length, .. named, .. sum];
    }

    private static uint Sum(byte[] bytes)
    {
        var sum = uint.MaxValue;
        foreach (var value in bytes)
        {
            sum ^= value;
            // The subtraction gives all ones for a set low bit and 0 otherwise, so the polynomial
            // is applied without a branch.
            for (var bit = 0; bit < 8; bit++) sum = (sum >> 1) ^ (0xEDB88320 & (0 - (sum & 1)));
        }

        return ~sum;
    }
}
