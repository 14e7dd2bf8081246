using System.IO.Compression;
using System.Security.Cryptography;

namespace Corvamere.Engine;

/// <summary>Packs and enciphers whole files as the settings ask. Reading follows the file's own first bytes.</summary>
internal sealed class SaveCoding(SaveSettings settings)
{
    private readonly SaveCipher? _cipher = settings.PassPhrases is [{ Length: > 0 } words, ..] ? new SaveCipher(words) : null;
    private readonly SaveCipher[] _earlier =
        [.. settings.PassPhrases.Skip(1).Where(static words => words.Length > 0).Select(static words => new SaveCipher(words))];

    /// <summary>A pass phrase has opened something. Until then a file that stays closed need not be damaged.</summary>
    public bool IsProven { get; private set; }

    public ReadOnlyMemory<byte> Encode(ReadOnlyMemory<byte> content)
    {
        if (settings.Compressed) content = Pack(content);
        return _cipher?.Encipher(content.Span) ?? content;
    }

    public byte[] Decode(byte[] file)
    {
        if (SaveCipher.IsEnciphered(file))
        {
            file = Open(file, out _);
            IsProven = true;
        }

        return file is [0x1f, 0x8b, ..] ? Unpack(file) : file;
    }

    /// <summary>Whether a file that can be read has the present pass phrase, or none if there is none.</summary>
    public bool IsPresent(byte[] file)
    {
        if (!SaveCipher.IsEnciphered(file)) return _cipher is null;
        Open(file, out var cipher);
        return cipher == _cipher;
    }

    private byte[] Open(byte[] file, out SaveCipher used)
    {
        foreach (var cipher in _earlier.Prepend(_cipher))
        {
            if (cipher is null || !cipher.TryDecipher(file, out var content)) continue;
            used = cipher;
            return content;
        }

        throw new CryptographicException("No pass phrase opens the file.");
    }

    private static byte[] Pack(ReadOnlyMemory<byte> content)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
            gzip.Write(content.Span);
        return packed.ToArray();
    }

    private static byte[] Unpack(byte[] packed)
    {
        using var gzip = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var content = new MemoryStream();
        gzip.CopyTo(content);
        return content.ToArray();
    }
}
