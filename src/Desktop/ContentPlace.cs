using Quenvell.Game;

namespace Ostravane;

/// <summary>Finds the folder with the game's content.</summary>
internal static class ContentPlace
{
    /// <summary>A debug run inside the repository uses the edited files there, not the copies beside the program.</summary>
    public static string Find(bool debug)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); debug && folder is not null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "Ostravane.slnx"))) return Path.Combine(folder.FullName, "content");
        }

        return new GameOptions().ContentFolder;
    }
}
