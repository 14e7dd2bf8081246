using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Keeps the talk with the guide on this machine, apart from the saves.</summary>
public sealed class ConversationFile(ChatAIConfigurationSO configuration, HostFolders folders, ILogger<ConversationFile> logger)
{
    private static readonly JsonSerializerOptions Options = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    private readonly string _path = Path.Combine(folders.Settings, configuration.ConversationSaveFile);

    /// <summary>Nothing when there is no talk. A file that can't be read is set aside.</summary>
    public List<ChatMessage> Load()
    {
        try
        {
            if (!File.Exists(_path) || File.ReadAllText(_path) is not { Length: > 0 } text) return [];
            return JsonSerializer.Deserialize<MessageListWrapperJSONDataContainer>(text, Options)?.Messages ?? [];
        }
        catch (JsonException exception)
        {
            logger.LogWarning("The talk with the guide can't be read and is set aside: {Reason}", exception.Message);
            File.Move(_path, _path + ".unread", overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("The talk with the guide can't be read: {Reason}", exception.Message);
        }

        return [];
    }

    public void Save(List<ChatMessage> messages) => Write(JsonSerializer.Serialize(new MessageListWrapperJSONDataContainer(messages), Options));

    public void Clear()
    {
        if (File.Exists(_path)) Write("");
    }

    private void Write(string text)
    {
        try
        {
            File.WriteAllText(_path + ".new", text);
            File.Move(_path + ".new", _path, overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("The talk with the guide was not saved: {Reason}", exception.Message);
        }
    }

    private sealed record MessageListWrapperJSONDataContainer(List<ChatMessage> Messages);
}
