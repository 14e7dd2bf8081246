using System.Security.Cryptography;

namespace Corvamere.Engine;

/// <summary>
/// Enciphers files with AES-GCM and a key derived from a pass phrase. A modified file or a wrong phrase causes an error, not wrong values. A file consists of a
/// mark, the salt of the key, a nonce, the tag and the content.
/// </summary>
internal sealed class SaveCipher(string passPhrase)
{
    private const int SaltSize = 16, NonceSize = 12, TagSize = 16, KeySize = 32, Iterations = 210_000;
    private const int HeaderSize = 4 + SaltSize + NonceSize + TagSize;

    private readonly Lock _lock = new();
    private byte[]? _salt, _key;

    /// <summary>The first bytes of every enciphered file.</summary>
    public static ReadOnlySpan<byte> Mark => "AESG"u8;

    public static bool IsEnciphered(ReadOnlySpan<byte> file) => file.StartsWith(Mark);

    public byte[] Encipher(ReadOnlySpan<byte> content)
    {
        var file = new byte[HeaderSize + content.Length];
        (var salt, var key) = KeyFor(null);
        Mark.CopyTo(file);
        salt.CopyTo(file, Mark.Length);
        var nonce = file.AsSpan(Mark.Length + SaltSize, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var aes = new AesGcm(key, TagSize);
        aes.Encrypt(nonce, content, file.AsSpan(HeaderSize), file.AsSpan(HeaderSize - TagSize, TagSize));
        return file;
    }

    /// <summary>Returns false if the file is damaged or has another pass phrase.</summary>
    public bool TryDecipher(ReadOnlySpan<byte> file, out byte[] content)
    {
        content = new byte[Math.Max(0, file.Length - HeaderSize)];
        if (file.Length < HeaderSize) return false;
        (_, var key) = KeyFor(file.Slice(Mark.Length, SaltSize).ToArray());
        using var aes = new AesGcm(key, TagSize);
        try
        {
            aes.Decrypt(file.Slice(Mark.Length + SaltSize, NonceSize), file[HeaderSize..], file.Slice(HeaderSize - TagSize, TagSize), content);
            return true;
        }
        catch (AuthenticationTagMismatchException)
        {
            return false;
        }
    }

    // Deriving a key is slow on purpose, so all files share the salt of the first one that was read.
    private (byte[] Salt, byte[] Key) KeyFor(byte[]? salt)
    {
        lock (_lock)
        {
            if (_key is null || _salt is null || (salt is not null && !salt.AsSpan().SequenceEqual(_salt)))
            {
                _salt = salt ?? RandomNumberGenerator.GetBytes(SaltSize);
                _key = Rfc2898DeriveBytes.Pbkdf2(passPhrase, _salt, Iterations, HashAlgorithmName.SHA512, KeySize);
            }

            return (_salt, _key);
        }
    }
}
