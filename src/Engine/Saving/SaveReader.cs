using System.Security.Cryptography;
using System.Text.Json;

namespace Corvamere.Engine;

/// <summary>Reads save files. A damaged file is copied under another name, and its backup is used instead.</summary>
internal sealed class SaveReader(ISaveFiles files, SaveCoding coding, ILogger log)
{
    /// <summary>Whether a file and its backup were both damaged.</summary>
    public bool HasLost { get; private set; }

    /// <summary>Makes sure that a pass phrase opens the files, before anything is changed.</summary>
    /// <exception cref="SaveLockedException">No pass phrase opens any of the files.</exception>
    public void Unlock(IEnumerable<string> names)
    {
        string? closed = null;
        foreach (var name in names.SelectMany(static name => (string[])[name, name + SaveSwap.BackupSuffix]))
        {
            if (coding.IsProven) return;
            if (!files.Exists(name) || ReadEnciphered(name) is var file && !SaveCipher.IsEnciphered(file)) continue;
            closed ??= name;
            TryDecode(file, out _);
        }

        if (closed is not null && !coding.IsProven)
            throw new SaveLockedException($"The save file {closed} is enciphered, and no pass phrase is given that opens it.");
    }

    /// <summary>Returns the content of a file. IsWhole is false if the file or its backup must be written again.</summary>
    public (SaveEntries Entries, bool IsWhole) Read(string name)
    {
        Unlock([name]);
        var file = TryRead(name);
        if (file is { IsWhole: true }) return (file.Entries, files.Exists(name + SaveSwap.BackupSuffix) && coding.IsPresent(ReadEnciphered(name)));
        var backup = TryRead(name, SaveSwap.BackupSuffix);
        if (file is null && backup is null && !files.Exists(name)) return (new SaveEntries(), true);
        if (files.Exists(name))
        {
            log.LogError(
                "The save file {File} is damaged and kept as {Copy}. {Instead}", name,
                Keep(name, "damaged"), backup is null ? "It has no backup." : "Its backup is used.");
        }

        HasLost |= file is null && backup is null;
        return ((backup is { IsWhole: true } ? backup : file ?? backup)?.Entries ?? new SaveEntries(), false);
    }

    public bool TryReadBackup(string name, string key, out ReadOnlySpan<byte> json)
    {
        json = default;
        return TryRead(name, SaveSwap.BackupSuffix)?.Entries.TryGet(key, out json) ?? false;
    }

    /// <summary>
    /// Copies a file that the next save will overwrite, and returns the name of the copy. Existing copies are never replaced, and the same content is only
    /// copied once.
    /// </summary>
    public string Keep(string name, string why)
    {
        try
        {
            var content = files.Read(name);
            for (var number = 1; ; number++)
            {
                var copy = $"{name}.{why}{number}";
                if (!files.Exists(copy)) files.Write(copy, content);
                else if (!files.Read(copy).AsSpan().SequenceEqual(content)) continue;
                return copy;
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.LogError(error, "There is no room for a copy of {File}", name);
            return name;
        }
    }

    /// <summary>Returns an enciphered file, but only the first bytes of any other, since late in the game files are large.</summary>
    private byte[] ReadEnciphered(string name) =>
        files.ReadStart(name, SaveCipher.Mark.Length) is var start && SaveCipher.IsEnciphered(start) ? files.Read(name) : start;

    // A file that can't be read at all may still be intact, so the exception ends the start and nothing counts as lost.
    private SaveText? TryRead(string name, string suffix = "") =>
        files.Exists(name + suffix) && TryDecode(files.Read(name + suffix), out var text) && (text!.Name ?? name) == name ? text : null;

    private bool TryDecode(byte[] file, out SaveText? text)
    {
        try
        {
            text = SaveText.Read(coding.Decode(file));
            return true;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or InvalidDataException or CryptographicException)
        {
            log.LogDebug(error, "A save file cannot be read");
            text = null;
            return false;
        }
    }
}
