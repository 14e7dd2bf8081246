/*
 * Loads, saves and clears the list of chat messages through one SettingsFile in the settings
 * folder, whose name comes from the configuration.
 */
namespace Quenvell.Game;

/// <summary>Keeps the conversation with the guide on this machine, apart from the saves.</summary>
public sealed class ConversationFile(ChatAIConfigurationSO configuration, HostFolders folders, ILogger<ConversationFile> logger)
{
    private readonly SettingsFile _file = new(Path.Combine(folders.Settings, configuration.ConversationSaveFile), logger);

    /// <summary>
    /// Without a stored container, or with one that has no list, the conversation starts empty.
    /// </summary>
    public List<ChatMessage> Load() => _file.Read<MessageListWrapperJSONDataContainer>()?.Messages ?? [];

    public void Save(List<ChatMessage> messages) => _file.Write(new MessageListWrapperJSONDataContainer(messages));

    public void Clear() => _file.Clear();

    private sealed record MessageListWrapperJSONDataContainer(List<ChatMessage> Messages);
}
