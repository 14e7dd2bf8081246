namespace Corvamere.Engine;

/// <summary>The folders to which the game may write. They exist.</summary>
/// <param name="Settings">Settings that belong to this machine, such as the window's position.</param>
public sealed record HostFolders(string Saves, string Settings)
{
    /// <summary>Creates all folders below another one.</summary>
    public static HostFolders Below(string folder) => new(
        Directory.CreateDirectory(Path.Combine(folder, "saves")).FullName,
        Directory.CreateDirectory(Path.Combine(folder, "settings")).FullName);

    /// <summary>Returns the folder that the system provides for the user's data of this game.</summary>
    public static string SystemPlace(string game) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), game);
}
