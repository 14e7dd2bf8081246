namespace Quenvell.Data;

/// <summary>How the player talks with the guide.</summary>
public sealed class ChatAIConfigurationSO
{
    public PromptSetup PromptSetup { get; set; } = new();

    public AISetup AISetup { get; set; } = new();

    public BaseChatAIConversationInitializationSO ConversationInitialization { get; set; } = new();

    /// <summary>Until a window that has just opened restores the talk.</summary>
    public float ChatReloadDelayTimeSeconds { get; set; } = 0.05f;

    /// <summary>The name of the file that keeps the talk.</summary>
    public string ConversationSaveFile { get; set; } = "savedConversation.conv";
}

public sealed class PromptSetup
{
    /// <summary>The longest question.</summary>
    public int MaxPromptLengthCharacters { get; set; } = 200;
}

public sealed class AISetup
{
    /// <summary>How freely a service may answer.</summary>
    public float Temperature { get; set; } = 0.6f;
}
