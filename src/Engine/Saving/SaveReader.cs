using System.Security.Cryptography;
using System.Text.Json;

namespace Corvamere.Engine;

/// <summary>Reads whole files. One that cannot be read is set aside under another name and its backup takes its place.</summary>
internal sealed class SaveReader(ISaveFiles files, SaveCoding coding, ILogger log)
{
    private const string CopySuffix = ".unread";
    private const string OldSuffix = ".old";

    public Dictionary<string, byte[]> Read(string name) =>
        TryRead(name) ?? TryRead(name + SaveSwap.BackupSuffix) ?? [];

    public void SetAside(string name)
    {
        foreach (var suffix in (string[])[SaveSwap.BackupSuffix, ""])
        {
            if (files.Exists(name + suffix)) files.Move(name + suffix, name + OldSuffix + suffix);
        }
    }

    /// <summary>Copies a file that is not understood in every part, since the next save may write over that part.</summary>
    public void Keep(string name)
    {
        try
        {
            if (files.Exists(name)) files.Write(name + CopySuffix, files.Read(name));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.LogError(error, "There is no room for a copy of {File}", name);
        }
    }

    private Dictionary<string, byte[]>? TryRead(string name)
    {
        if (!files.Exists(name)) return null;
        try
        {
            return SaveJson.ReadFile(coding.Decode(files.Read(name)));
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or InvalidDataException
                                          or CryptographicException or IOException or UnauthorizedAccessException)
        {
            var aside = UnusedName(name);
            log.LogError(error, "The save file {File} cannot be read and is kept as {Aside}", name, aside);
            files.Move(name, aside);
            return null;
        }
    }

    private string UnusedName(string name)
    {
        var number = 1;
        while (files.Exists($"{name}.damaged{number}")) number++;
        return $"{name}.damaged{number}";
    }
}
