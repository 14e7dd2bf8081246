namespace Corvamere.Engine;

/// <summary>Where the game may write. The folders exist.</summary>
/// <param name="Saves">The player's progress.</param>
/// <param name="Settings">What belongs to this machine: the window's place, keys.</param>
/// <param name="Pictures">Screenshots.</param>
public sealed record HostFolders(string Saves, string Settings, string Pictures)
{
    /// <summary>All of them below one folder.</summary>
    public static HostFolders Below(string folder) => new(
        Directory.CreateDirectory(Path.Combine(folder, "saves")).FullName,
        Directory.CreateDirectory(Path.Combine(folder, "settings")).FullName,
        Directory.CreateDirectory(Path.Combine(folder, "pictures")).FullName);

    /// <summary>Where the system keeps the data of programs that one person uses.</summary>
    public static string SystemPlace(string game) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), game);
}
