using System.IO.Compression;

namespace Corvamere.Engine;

/// <summary>
/// All letters and signs of the interface as distance fields in one texture, and the coloured icons in another. Both are baked by <c>tools/Atlas</c> and loaded
/// when the first picture is drawn.
/// </summary>
public sealed class Atlas(ContentFiles files, ILogger<Atlas> logger)
{
    public const string Key = "Interface/Atlas.bin";

    /// <summary>Size at which the letters were baked, in pixels from ascent to descent.</summary>
    public const float LetterSize = 48;

    /// <summary>Size at which the signs were baked, in pixels.</summary>
    public const float SignSize = 44;

    /// <summary>Pixels between the smallest and the largest distance in a distance field.</summary>
    public const float Reach = 12;

    /// <summary>Size of a coloured icon with its margin, relative to the icon itself.</summary>
    public const float PictureMargin = 128 / 120f;

    private const int Letters = 0x2400;

    private readonly Dictionary<string, AtlasCell> _signs = [];
    private readonly ushort[] _places = new ushort[2 * Letters];
    private readonly Dictionary<string, Vector4> _pictures = [];
    private AtlasCell[] _cells = [default];
    private Texture? _letters;
    private Texture? _icons;

    /// <summary>The distance fields, with one byte per pixel.</summary>
    public Texture Texture => _letters ?? Load();

    /// <summary>The coloured icons, with premultiplied alpha.</summary>
    public Texture Pictures
    {
        get
        {
            _ = Texture;
            return _icons!;
        }
    }

    /// <summary>Returns the cell of a letter, or that of the question mark if the atlas lacks the letter.</summary>
    internal ref readonly AtlasCell Letter(char letter, bool bold)
    {
        var first = bold ? Letters : 0;
        var place = letter < Letters ? _places[first + letter] : 0;
        return ref _cells[place == 0 && letter > ' ' && letter != '\u200B' ? _places[first + '?'] : place];
    }

    internal AtlasCell? FindSign(string name)
    {
        if (_signs.TryGetValue(name, out var cell)) return cell;
        if (_signs.Count > 0) logger.LogError("There is no sign '{Name}'{Suggestion}", name, Suggestion.For(name, _signs.Keys.Concat(_pictures.Keys)));
        _signs[name] = default;
        return null;
    }

    /// <summary>Returns the part of <see cref="Pictures"/> that holds this icon, or null.</summary>
    internal Vector4? FindPicture(string name) => _pictures.TryGetValue(name, out var part) ? part : null;

    private Texture Load()
    {
        Fonts.Report(logger);
        using var reader = new BinaryReader(new ZLibStream(new MemoryStream(files.Bytes(Key)), CompressionMode.Decompress));
        var size = new Vector2(reader.ReadUInt16(), reader.ReadUInt16());
        _cells = new AtlasCell[reader.ReadUInt16() + 1];
        for (var i = 1; i < _cells.Length; i++)
        {
            var place = reader.ReadUInt16() + (reader.ReadBoolean() ? Letters : 0);
            _cells[i] = Cell(reader, size);
            _places[place] = (ushort)i;
        }

        for (var left = reader.ReadUInt16(); left > 0; left--) _signs[reader.ReadString()] = Cell(reader, size);
        var distances = reader.ReadBytes((int)(size.X * size.Y));
        _icons = ReadPictures(reader);
        return _letters = new Texture((int)size.X, (int)size.Y, TextureFormat.Grey8, distances);
    }

    private Texture ReadPictures(BinaryReader reader)
    {
        const int across = 4;
        var (side, count) = (reader.ReadUInt16(), reader.ReadUInt16());
        var width = side * across;
        var height = side * ((count + across - 1) / across);
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < count; i++)
        {
            var x = i % across * side;
            var y = i / across * side;
            _pictures[reader.ReadString()] = new Vector4((float)x / width, (float)y / height, (float)(x + side) / width, (float)(y + side) / height);
            for (var row = 0; row < side; row++) reader.BaseStream.ReadExactly(pixels, ((y + row) * width + x) * 4, side * 4);
        }

        return new Texture(width, height, TextureFormat.Rgba8, pixels) { HasMipmaps = true };
    }

    private static AtlasCell Cell(BinaryReader reader, Vector2 atlas)
    {
        var corner = new Vector2(reader.ReadUInt16(), reader.ReadUInt16());
        var size = new Vector2(reader.ReadUInt16(), reader.ReadUInt16());
        var from = corner / atlas;
        var to = (corner + size) / atlas;
        return new AtlasCell(new Vector4(from.X, from.Y, to.X, to.Y), size, new Vector2(reader.ReadSingle(), reader.ReadSingle()));
    }
}
