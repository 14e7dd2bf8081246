using System.Buffers.Binary;

namespace Corvamere.Engine;

/// <summary>The widths of a TrueType font's letters, read from the file, so that text has the same size with and without a graphics card.</summary>
public sealed class FontFace
{
    private const int Known = 0x2400;

    /// <summary>Stands in for a font that can't be read. All its letters have the same width.</summary>
    public static readonly FontFace Plain = new();

    private readonly float[] _advances = new float[Known];

    private FontFace()
    {
        Ascent = 0.8f;
        Array.Fill(_advances, 0.5f, ' ', Known - ' ');
    }

    public FontFace(ReadOnlySpan<byte> file)
    {
        var hhea = Table(file, "hhea"u8);
        var hmtx = Table(file, "hmtx"u8);
        var (ascent, descent) = (I16(hhea, 4), I16(hhea, 6));
        var widths = U16(hhea, 34);
        float height = ascent - descent;
        Ascent = ascent / height;
        var cmap = CharacterMap(file);
        for (var code = 0; code < Known; code++)
        {
            var glyph = GlyphOf(cmap, code);
            if (glyph > 0) _advances[code] = U16(hmtx, Math.Min(glyph, widths - 1) * 4) / height;
        }
    }

    /// <summary>Distance from the top of a line to the baseline, as a share of the font size. The font size is the height from ascent to descent.</summary>
    public float Ascent { get; }

    public bool Has(char letter) => letter < Known && _advances[letter] > 0;

    /// <summary>Distance to the next letter, as a share of the font size. 0 for letters that the font lacks.</summary>
    public float Advance(char letter) => letter < Known ? _advances[letter] : 0;

    private static int GlyphOf(ReadOnlySpan<byte> map, int code)
    {
        var segments = U16(map, 6) / 2;
        var ends = 14;
        var starts = 16 + segments * 2;
        var (deltas, offsets) = (starts + segments * 2, starts + segments * 4);
        for (var i = 0; i < segments; i++)
        {
            if (U16(map, ends + i * 2) < code) continue;
            var start = U16(map, starts + i * 2);
            if (start > code) return 0;
            var (delta, offset) = (U16(map, deltas + i * 2), U16(map, offsets + i * 2));
            if (offset == 0) return code + delta & 0xFFFF;
            var glyph = U16(map, offsets + i * 2 + offset + (code - start) * 2);
            return glyph == 0 ? 0 : glyph + delta & 0xFFFF;
        }

        return 0;
    }

    /// <summary>Returns the table for the basic plane (format 4), which every modern font has.</summary>
    private static ReadOnlySpan<byte> CharacterMap(ReadOnlySpan<byte> file)
    {
        var cmap = Table(file, "cmap"u8);
        for (var i = 0; i < U16(cmap, 2); i++)
        {
            var map = cmap[BinaryPrimitives.ReadInt32BigEndian(cmap[(8 + i * 8)..])..];
            if (U16(map, 0) == 4) return map;
        }

        throw new InvalidDataException("The font has no map of its letters that can be read.");
    }

    private static ReadOnlySpan<byte> Table(ReadOnlySpan<byte> file, ReadOnlySpan<byte> name)
    {
        for (var entry = 12; entry < 12 + U16(file, 4) * 16; entry += 16)
        {
            if (!file.Slice(entry, 4).SequenceEqual(name)) continue;
            return file.Slice(BinaryPrimitives.ReadInt32BigEndian(file[(entry + 8)..]), BinaryPrimitives.ReadInt32BigEndian(file[(entry + 12)..]));
        }

        throw new InvalidDataException("The font lacks a table.");
    }

    private static int U16(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadUInt16BigEndian(data[at..]);

    private static int I16(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadInt16BigEndian(data[at..]);
}
