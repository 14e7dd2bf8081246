using Quenvell.Game;

namespace Ostravane;

/// <summary>Where the game reads its content.</summary>
internal static class ContentPlace
{
    /// <summary>A debug run inside the repository reads the files that are edited there, not their copies beside the program.</summary>
    public static string Find(bool debug)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); debug && folder is not null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "Ostravane.slnx"))) return Path.Combine(folder.FullName, "content");
        }

        return new GameOptions().ContentFolder;
    }
}
