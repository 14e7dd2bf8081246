namespace Corvamere.Engine;

/// <summary>The save files in a folder of the disk, which is created with the first file.</summary>
public sealed class SaveFolder(string path) : ISaveFiles
{
    public bool Exists(string name) => File.Exists(PathOf(name));

    public byte[] Read(string name) => File.ReadAllBytes(PathOf(name));

    public void Write(string name, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(path);
        using var file = new FileStream(PathOf(name), FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        file.Write(content);
        file.Flush(flushToDisk: true);
    }

    public void Move(string from, string to) => File.Move(PathOf(from), PathOf(to), overwrite: true);

    public void Delete(string name) => File.Delete(PathOf(name));

    // Some names are read from a file, so none may lead out of the folder.
    private string PathOf(string name) => Path.Combine(path, Path.GetFileName(name));
}
