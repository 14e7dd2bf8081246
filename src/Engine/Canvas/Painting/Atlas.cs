using System.IO.Compression;

namespace Corvamere.Engine;

/// <summary>
/// One texture with every letter and sign of the interface as a distance field, baked by <c>tools/Atlas</c>.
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

    private const int Letters = 0x2400;

    private readonly Dictionary<string, AtlasCell> _signs = [];
    private readonly ushort[] _places = new ushort[2 * Letters];
    private AtlasCell[] _cells = [default];
    private Texture? _texture;

    public Texture Texture => _texture ??= Load();

    public IEnumerable<string> Signs => Texture is null ? [] : _signs.Keys;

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
        if (_signs.Count > 0) logger.LogError("There is no sign '{Name}'{Suggestion}", name, Suggestion.For(name, _signs.Keys));
        _signs[name] = default;
        return null;
    }

    private Texture Load()
    {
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
        return new Texture((int)size.X, (int)size.Y, TextureFormat.Grey8, reader.ReadBytes((int)(size.X * size.Y)));
    }

    private static AtlasCell Cell(BinaryReader reader, Vector2 atlas)
    {
        var corner = new Vector2(reader.ReadUInt16(), reader.ReadUInt16());
        var size = new Vector2(reader.ReadUInt16(), reader.ReadUInt16());
        var (from, to) = (corner / atlas, (corner + size) / atlas);
        return new AtlasCell(new Vector4(from.X, from.Y, to.X, to.Y), size, new Vector2(reader.ReadSingle(), reader.ReadSingle()));
    }
}
