namespace Quenvell.Data;

public sealed class ChatAIConfigurationSO
{
    public PromptSetup PromptSetup { get; set; } = new();

    public AISetup AISetup { get; set; } = new();

    public BaseChatAIConversationInitializationSO ConversationInitialization { get; set; } = new();

    /// <summary>Delay until a window that has just opened restores the conversation.</summary>
    public float ChatReloadDelayTimeSeconds { get; set; } = 0.05f;

    public string ConversationSaveFile { get; set; } = "savedConversation.conv";
}

public sealed class PromptSetup
{
    public int MaxPromptLengthCharacters { get; set; } = 200;
}

public sealed class AISetup
{
    /// <summary>Sampling temperature of the chat service. Higher values give more varied answers.</summary>
    public float Temperature { get; set; } = 0.6f;
}
