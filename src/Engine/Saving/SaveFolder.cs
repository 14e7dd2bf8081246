namespace Corvamere.Engine;

/// <summary>The save files in a folder on the disk. The folder is created with the first file.</summary>
public sealed class SaveFolder(string path) : ISaveFiles
{
    private const int Tries = 40;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(50);

    public bool Exists(string name) => File.Exists(PathOf(name));

    public byte[] Read(string name) => Patiently(() => PlainFile.Read(PathOf(name)));

    public byte[] ReadStart(string name, int length) => Patiently(() => PlainFile.ReadStart(PathOf(name), length));

    public void Write(string name, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(path);
        var target = MakeRoom(name);

        // An old file is never opened, because it may be a link to another file of the player.
        Delete(name);
        PlainFile.Write(target, content);
    }

    public void Move(string from, string to)
    {
        var target = MakeRoom(to);
        Patiently(() =>
        {
            File.Move(PathOf(from), target, overwrite: true);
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
        var target = PathOf(name);
        if (!Directory.Exists(target) || new DirectoryInfo(target).LinkTarget is not null) return target;
        var number = 1;
        while (Path.Exists($"{target}.folder{number}")) number++;
        Directory.Move(target, $"{target}.folder{number}");
        return target;
    }

    // Some names are read from a file, so a name must never lead out of the folder.
    private string PathOf(string name) => Path.Combine(path, Path.GetFileName(name));
}
