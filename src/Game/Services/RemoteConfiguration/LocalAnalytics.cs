namespace Quenvell.Game;

/// <summary>Writes events to a file on this machine, but only if the settings allow it.</summary>
public sealed class LocalAnalytics(FirebaseManager.Settings settings, HostFolders folders, TimeProvider clock, ILogger<LocalAnalytics> logger)
{
    public void LogEvent(string name)
    {
        if (!settings.LogsEvents) return;
        try
        {
            File.AppendAllText(Path.Combine(folders.Settings, "events.log"), $"{clock.GetUtcNow():O} {name}\n");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("The event {Name} was not written: {Reason}", name, exception.Message);
        }
    }
}
