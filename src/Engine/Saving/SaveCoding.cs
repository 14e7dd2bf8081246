using System.IO.Compression;
using System.Security.Cryptography;

namespace Corvamere.Engine;

/// <summary>Compresses and enciphers whole files as the settings define. When reading, the first bytes of a file tell its format.</summary>
internal sealed class SaveCoding(SaveSettings settings)
{
    private readonly SaveCipher? _cipher = settings.PassPhrases is [{ Length: > 0 } words, ..] ? new SaveCipher(words) : null;
    private readonly SaveCipher[] _earlier =
        [.. settings.PassPhrases.Skip(1).Where(static words => words.Length > 0).Select(static words => new SaveCipher(words))];

    /// <summary>Whether a pass phrase has opened any file. Until then, a file that can't be opened isn't necessarily damaged.</summary>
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

    /// <summary>Returns whether a readable file was written with the current pass phrase, or without one if there is none.</summary>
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
