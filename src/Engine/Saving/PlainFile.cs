namespace Corvamere.Engine;

/// <summary>Whole files. Anything may lie in place of one: a pipe would never answer, a device never end, and a link leads elsewhere.</summary>
public static class PlainFile
{
    public const int MostBytes = 256 << 20;

    /// <summary>The whole content. Whatever is no file of the disk has none.</summary>
    /// <exception cref="InvalidDataException">It is larger than anybody would make it.</exception>
    public static byte[] Read(string path, int most = MostBytes)
    {
        // Pipes and devices have no length, and are never opened.
        var length = new FileInfo(File.ResolveLinkTarget(path, returnFinalTarget: true)?.FullName ?? path).Length;
        if (length == 0) return [];
        if (length > most) throw new InvalidDataException($"'{path}' is too large.");
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);
        var content = new byte[length];
        return content[..file.ReadAtLeast(content, content.Length, throwOnEndOfStream: false)];
    }

    /// <summary>Makes a file where none is, and returns when its content is on the disk. Moved from there, it replaces another one safely.</summary>
    /// <exception cref="IOException">Something lies there already, or the disk is full.</exception>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        using var file = new FileStream(path, FileMode.CreateNew, FileAccess.Write, FileShare.None, bufferSize: 0);
        file.Write(content);
        file.Flush(flushToDisk: true);
    }
}
