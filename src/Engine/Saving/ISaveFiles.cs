namespace Corvamere.Engine;

/// <summary>The few things that saving asks of a folder. Names are plain file names without a path.</summary>
public interface ISaveFiles
{
    bool Exists(string name);
    byte[] Read(string name);

    /// <summary>Creates or replaces a file and returns when its content is on the disk.</summary>
    void Write(string name, ReadOnlySpan<byte> content);

    /// <summary>Renames a file in one indivisible step, replacing one that has the new name.</summary>
    void Move(string from, string to);

    void Delete(string name);
}
