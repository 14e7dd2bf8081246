namespace Corvamere.Engine;

/// <summary>The file operations that saving needs. Names have no path.</summary>
public interface ISaveFiles
{
    bool Exists(string name);
    byte[] Read(string name);

    /// <summary>Returns at least this many bytes from the beginning of a file, or the whole file if it is shorter.</summary>
    byte[] ReadStart(string name, int length) => Read(name);

    /// <summary>Creates or replaces a file. Returns when the content is on the disk.</summary>
    void Write(string name, ReadOnlySpan<byte> content);

    /// <summary>Renames a file in one atomic step. Replaces any file that already has the new name.</summary>
    void Move(string from, string to);

    void Delete(string name);
}
