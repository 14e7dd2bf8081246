namespace Corvamere.Engine;

/// <summary>The save files in a folder on the disk. The folder is created with the first file.</summary>
public sealed class SaveFolder(string path) : ISaveFiles
{
    private const int Tries = 40;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(50);

    public bool Exists(string name) => File.Exists(PathOf(name));

    public byte[] Read(string name) => Patiently(() => PlainFile.Read(PathOf(name)));

    public void Write(string name, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(path);
        var place = MakeRoom(name);

        // An old file is never opened, because it may be a link to another file of the player.
        Delete(name);
        PlainFile.Write(place, content);
    }

    public void Move(string from, string to)
    {
        var place = MakeRoom(to);
        Patiently(() =>
        {
            File.Move(PathOf(from), place, overwrite: true);
            return true;
        });
    }

    public void Delete(string name) => Patiently(() =>
    {
        File.Delete(PathOf(name));
        return true;
    });

    // A virus scanner or a backup program may lock a file for a moment.
    private static T Patiently<T>(Func<T> work)
    {
        for (var left = Tries; ; left--)
        {
            try
            {
                return work();
            }
            catch (Exception error) when (left > 0 && HeldFile.IsReason(error))
            {
#pragma warning disable RS0030 // Files are written on a background thread, and a file that is read at the start is needed at once.
                Thread.Sleep(Pause);
#pragma warning restore RS0030
            }
        }
    }

    /// <summary>Returns the path of a file. If a folder has that path, the folder is renamed.</summary>
    private string MakeRoom(string name)
    {
        var place = PathOf(name);
        if (!Directory.Exists(place) || new DirectoryInfo(place).LinkTarget is not null) return place;
        var number = 1;
        while (Path.Exists($"{place}.folder{number}")) number++;
        Directory.Move(place, $"{place}.folder{number}");
        return place;
    }

    // Some names are read from a file, so a name must never lead out of the folder.
    private string PathOf(string name) => Path.Combine(path, Path.GetFileName(name));
}
