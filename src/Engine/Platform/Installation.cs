namespace Corvamere.Engine;

/// <summary>Gives each installation a name of its own that says nothing about the machine or the player.</summary>
internal static class Installation
{
    public static string Identify(string settingsFolder)
    {
        var file = Path.Combine(settingsFolder, "installation.txt");
        if (File.Exists(file) && Guid.TryParse(File.ReadAllText(file), out var known)) return known.ToString("N");
        var made = Guid.NewGuid().ToString("N");
        File.WriteAllText(file, made);
        return made;
    }
}
