using System.IO.Compression;

namespace Corvamere.Engine;

/// <summary>
/// Every letter and sign of the interface as a distance field in one texture, and its coloured icons in another, baked by <c>tools/Atlas</c>.
/// It is read when the first picture is drawn; until then nothing needs it.
/// </summary>
public sealed class Atlas(ContentFiles files, ILogger<Atlas> logger)
{
    public const string Key = "Interface/Atlas.bin";

    /// <summary>Letters were baked at this size, from ascent to descent.</summary>
    public const float LetterSize = 48;

    /// <summary>The pixels that a sign of size 1 takes.</summary>
    public const float SignSize = 44;

    /// <summary>Pixels between the smallest and the largest distance.</summary>
    public const float Reach = 12;

    /// <summary>Coloured icons have a little room around them.</summary>
    public const float PictureMargin = 128 / 120f;

    private const int Letters = 0x2400;

    private readonly Dictionary<string, AtlasCell> _signs = [];
    private readonly ushort[] _places = new ushort[2 * Letters];
    private readonly Dictionary<string, Vector4> _pictures = [];
    private AtlasCell[] _cells = [default];
    private Texture? _letters;
    private Texture? _icons;

    /// <summary>Distances, one byte a pixel.</summary>
    public Texture Texture => _letters ?? Load();

    /// <summary>Particles and other coloured icons, with premultiplied colour.</summary>
    public Texture Pictures
    {
        get
        {
            _ = Texture;
            return _icons!;
        }
    }

    /// <summary>The cell of a letter; that of the question mark if there is none.</summary>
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

    /// <summary>Where a coloured icon lies in <see cref="Pictures"/>.</summary>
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
        var (width, height) = (side * across, side * ((count + across - 1) / across));
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < count; i++)
        {
            var (x, y) = (i % across * side, i / across * side);
            _pictures[reader.ReadString()] = new Vector4((float)x / width, (float)y / height, (float)(x + side) / width, (float)(y + side) / height);
            for (var row = 0; row < side; row++) reader.BaseStream.ReadExactly(pixels, ((y + row) * width + x) * 4, side * 4);
        }

        return new Texture(width, height, TextureFormat.Rgba8, pixels) { HasMipmaps = true };
    }

    private static AtlasCell Cell(BinaryReader reader, Vector2 atlas)
    {
        var corner = new Vector2(reader.ReadUInt16(), reader.ReadUInt16());
        var size = new Vector2(reader.ReadUInt16(), reader.ReadUInt16());
        var (from, to) = (corner / atlas, (corner + size) / atlas);
        return new AtlasCell(new Vector4(from.X, from.Y, to.X, to.Y), size, new Vector2(reader.ReadSingle(), reader.ReadSingle()));
    }
}
