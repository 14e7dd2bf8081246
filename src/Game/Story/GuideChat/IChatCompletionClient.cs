namespace Quenvell.Game;

/// <summary>A service that continues a conversation.</summary>
public interface IChatCompletionClient
{
    /// <summary>Whether the player has set up a service.</summary>
    bool IsSetUp { get; }

    /// <summary>Returns the next message, or null if the service has failed.</summary>
    Task<string?> Complete(IReadOnlyList<ChatMessage> messages, float temperature);
}
