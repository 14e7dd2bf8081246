using System.Text.Json;

namespace Quenvell.Game;

/// <summary>
/// Settings of the player's own chat service, from the environment or from a file that only the player can read. The key is sent to that service only, and the
/// game never writes it down.
/// </summary>
public sealed class ChatServiceSettings
{
    private const string FileName = "chat-service.json";

    private static readonly JsonSerializerOptions Format = new() { RespectNullableAnnotations = true };

    public string Key { get; set; } = "";

    /// <summary>Address for chat completions. Only https is accepted.</summary>
    public string Address { get; set; } = "https://api.openai.com/v1/chat/completions";

    public string Model { get; set; } = "gpt-3.5-turbo";

    /// <summary>Environment variables override the file. Without a key there is no service.</summary>
    public static ChatServiceSettings Find(string folder, Func<string, string?> environment, ILogger logger)
    {
        var settings = Read(Path.Combine(folder, FileName), logger);
        settings.Key = (environment("OSTRAVANE_CHAT_KEY") ?? settings.Key).Trim();
        settings.Address = environment("OSTRAVANE_CHAT_ADDRESS") ?? settings.Address;
        settings.Model = environment("OSTRAVANE_CHAT_MODEL") ?? settings.Model;
        if (settings.Key.Length == 0) return settings;
        var fault =
            !settings.Key.All(static letter => letter is > ' ' and <= '~') ? "its key holds letters that no key has"
            : !Uri.TryCreate(settings.Address, UriKind.Absolute, out var address) || address.Scheme != Uri.UriSchemeHttps ? "its address is not https"
            : null;
        if (fault is null) return settings;
        logger.LogWarning("The chat service is not used: {Fault}.", fault);
        return new ChatServiceSettings();
    }

    private static ChatServiceSettings Read(string file, ILogger logger)
    {
        try
        {
            if (!File.Exists(file)) return new ChatServiceSettings();
            if (IsOpenToOthers(file)) logger.LogWarning("Others can read {File}, so it is not used. Make it yours alone.", file);
            else return JsonSerializer.Deserialize<ChatServiceSettings>(File.ReadAllText(file), Format) ?? new ChatServiceSettings();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            // The exception isn't logged, since its text may contain a part of the key.
            logger.LogWarning("{File} can't be read.", file);
        }

        return new ChatServiceSettings();
    }

    // On Windows the file needs no check, since the whole folder is private to the player.
    private static bool IsOpenToOthers(string file) =>
        !OperatingSystem.IsWindows() && (File.GetUnixFileMode(file) & (UnixFileMode.GroupRead | UnixFileMode.OtherRead)) != 0;
}
