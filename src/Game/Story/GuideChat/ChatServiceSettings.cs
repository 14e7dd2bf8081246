using System.Text.Json;

namespace Quenvell.Game;

/// <summary>
/// The player's own chat service, from the environment or from a file that only he can read. The key is sent there and nowhere else,
/// and is never written down by the game.
/// </summary>
public sealed class ChatServiceSettings
{
    private const string FileName = "chat-service.json";

    private static readonly JsonSerializerOptions Format = new() { RespectNullableAnnotations = true };

    public string Key { get; set; } = "";

    /// <summary>Where it completes chats.</summary>
    public string Address { get; set; } = "https://api.openai.com/v1/chat/completions";

    public string Model { get; set; } = "gpt-3.5-turbo";

    /// <summary>What the environment says holds over the file. Without a key there is no service.</summary>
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
            // The exception is left out of the log: its text may hold a part of the key.
            logger.LogWarning("{File} can't be read.", file);
        }

        return new ChatServiceSettings();
    }

    // On Windows the folder itself belongs to the player.
    private static bool IsOpenToOthers(string file) =>
        !OperatingSystem.IsWindows() && (File.GetUnixFileMode(file) & (UnixFileMode.GroupRead | UnixFileMode.OtherRead)) != 0;
}
