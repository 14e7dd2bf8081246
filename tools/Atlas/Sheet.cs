/*
 * Collects letters, signs and pictures, and writes them as one zlib stream. Letters and signs are
 * copied at once into a shared sheet by Put, which fills rows from left to right in the order of
 * the calls; pictures are only kept until the end. Save comes after the adding, and its order of
 * fields is the file format, so a reader must change with it.
 */
using System.IO.Compression;
using System.Numerics;

namespace Corvamere.Tools;

/// <summary>A picture with one byte per pixel.</summary>
internal sealed record Tile(int Width, int Height, byte[] Pixels);

/// <summary>Places tiles in rows of one large picture, and writes the file that the game reads.</summary>
internal sealed class Sheet(int width, int height)
{
    /// <summary>
    /// Stored row by row. Gaps stay 0, the value that Letters gives to points far outside an
    /// outline.
    /// </summary>
    private readonly byte[] _pixels = new byte[width * height];
    private readonly List<(char Letter, bool IsBold, Place Place, Vector2 Offset)> _letters = [];
    private readonly List<(string Name, Place Place)> _signs = [];
    private readonly List<(string Name, byte[] Pixels)> _pictures = [];
    private int _x = 1;
    private int _y = 1;
    private int _rowHeight;

    public string Summary => $"{_letters.Count} letters, {_signs.Count} signs, {_pictures.Count} pictures, {_y + _rowHeight} of {height} rows";

    public void AddLetter(char letter, bool isBold, Tile tile, Vector2 offset) => _letters.Add((letter, isBold, Put(tile), offset));

    public void AddSign(string name, Tile tile) => _signs.Add((name, Put(tile)));

    public void AddPicture(string name, byte[] pixels) => _pictures.Add((name, pixels));

    public void Save(string file)
    {
        // Disposing the writer also finishes the compressed stream and closes the file, so its
        // length is right once Save returns.
        using var writer = new BinaryWriter(new ZLibStream(File.Create(file), CompressionLevel.SmallestSize));
        writer.Write((ushort)width);
        writer.Write((ushort)height);
        writer.Write((ushort)_letters.Count);
        foreach (var (letter, isBold, place, offset) in _letters)
        {
            writer.Write((ushort)letter);
            writer.Write(isBold);
            Write(writer, place, offset);
        }

        writer.Write((ushort)_signs.Count);
        foreach (var (name, place) in _signs)
        {
            writer.Write(name);
            Write(writer, place, Vector2.Zero);
        }

        // No length is written: it follows from the width and height at the start.
        writer.Write(_pixels);
        WritePictures(writer);
    }

    /// <summary>All pictures have the same size.</summary>
    private void WritePictures(BinaryWriter writer)
    {
        writer.Write((ushort)Picture.Side);
        writer.Write((ushort)_pictures.Count);
        foreach (var (name, pixels) in _pictures)
        {
            writer.Write(name);
            // Also without a length, so an array must hold exactly Side * Side * 4 bytes, or what
            // follows is misread.
            writer.Write(pixels);
        }
    }

    private static void Write(BinaryWriter writer, Place place, Vector2 offset)
    {
        foreach (var number in new[] { place.X, place.Y, place.Width, place.Height }) writer.Write((ushort)number);
        writer.Write(offset.X);
        writer.Write(offset.Y);
    }

    private Place Put(Tile tile)
    {
        // Keeps one empty pixel around tiles. In a width of 2048, tiles 64 wide start at 1, 66 and
        // so on up to 1951; the 32nd would start at 2016 and opens a new row.
        if (_x + tile.Width + 1 > width)
        {
            _x = 1;
            _y += _rowHeight + 1;
            _rowHeight = 0;
        }

        if (_y + tile.Height + 1 > height) throw new InvalidOperationException("The sheet is full: make it larger.");
        for (var row = 0; row < tile.Height; row++) Array.Copy(tile.Pixels, row * tile.Width, _pixels, (_y + row) * width + _x, tile.Width);
        var place = new Place(_x, _y, tile.Width, tile.Height);
        _x += tile.Width + 1;
        _rowHeight = Math.Max(_rowHeight, tile.Height);
        return place;
    }

    private readonly record struct Place(int X, int Y, int Width, int Height);
}
