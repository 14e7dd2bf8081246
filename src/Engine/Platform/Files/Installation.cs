namespace Corvamere.Engine;

/// <summary>Gives each installation a random id that reveals nothing about the machine or the player.</summary>
internal static class Installation
{
    public static string Identify(string settingsFolder, ILogger logger)
    {
        var file = Path.Combine(settingsFolder, "installation.txt");
        var made = Guid.NewGuid().ToString("N");
        try
        {
            if (File.Exists(file) && Guid.TryParse(File.ReadAllText(file), out var known)) return known.ToString("N");
            File.WriteAllText(file, made);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The game can be played without a stored id. It gets a new one at the next start.
            logger.LogWarning("The name of this installation can't be kept: {Reason}", exception.Message);
        }

        return made;
    }
}
