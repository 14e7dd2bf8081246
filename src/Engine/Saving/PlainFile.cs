namespace Corvamere.Engine;

/// <summary>Reads and writes whole files safely. A path may also lead to a pipe, which would block, to an endless device, or to a link.</summary>
public static class PlainFile
{
    public const int MostBytes = 256 << 20;

    /// <summary>Returns the whole content. Anything that isn't a regular file counts as empty.</summary>
    /// <exception cref="InvalidDataException">The file is larger than allowed.</exception>
    public static byte[] Read(string path, int most = MostBytes)
    {
        var length = LengthOf(path);
        return length <= most ? ReadStart(path, (int)length) : throw new InvalidDataException($"'{path}' is too large.");
    }

    /// <summary>Returns this many bytes from the beginning, or the whole content if it is shorter.</summary>
    public static byte[] ReadStart(string path, int length)
    {
        length = (int)Math.Min(length, LengthOf(path));
        if (length == 0) return [];
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);
        var content = new byte[length];
        var read = file.ReadAtLeast(content, length, throwOnEndOfStream: false);
        return read == length ? content : content[..read];
    }

    /// <summary>Creates a file, and returns when the content is on the disk. To replace another file safely, rename the new one afterwards.</summary>
    /// <exception cref="IOException">The file already exists, or the disk is full.</exception>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        using var file = new FileStream(path, FileMode.CreateNew, FileAccess.Write, FileShare.None, bufferSize: 0);
        file.Write(content);
        file.Flush(flushToDisk: true);
    }

    /// <summary>Pipes and devices have a length of 0, so they are never opened.</summary>
    private static long LengthOf(string path) => new FileInfo(File.ResolveLinkTarget(path, returnFinalTarget: true)?.FullName ?? path).Length;
}
