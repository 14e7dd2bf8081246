using System.IO.Compression;
using System.Security.Cryptography;

namespace Corvamere.Engine;

/// <summary>Packs and enciphers whole files as the settings ask. Reading follows the file's own first bytes.</summary>
internal sealed class SaveCoding(SaveSettings settings)
{
    private readonly SaveCipher? _cipher = string.IsNullOrEmpty(settings.PassPhrase) ? null : new SaveCipher(settings.PassPhrase);

    /// <summary>Whether the pass phrase has opened something. Until then a file that stays closed need not be damaged.</summary>
    public bool IsProven { get; private set; }

    public byte[] Encode(byte[] content)
    {
        if (settings.Compressed) content = Pack(content);
        return _cipher?.Encipher(content) ?? content;
    }

    public byte[] Decode(byte[] file)
    {
        if (SaveCipher.IsEnciphered(file))
        {
            file = _cipher?.Decipher(file) ?? throw new CryptographicException("The file is enciphered and no pass phrase is set.");
            IsProven = true;
        }

        return file is [0x1f, 0x8b, ..] ? Unpack(file) : file;
    }

    private static byte[] Pack(byte[] content)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
            gzip.Write(content);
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
