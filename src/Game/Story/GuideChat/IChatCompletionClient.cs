namespace Quenvell.Game;

/// <summary>A service that goes on with a talk.</summary>
public interface IChatCompletionClient
{
    /// <summary>The player has set one up.</summary>
    bool IsSetUp { get; }

    /// <summary>
    /// The next thing to say, or nothing when the service has failed. One that can't be reached throws an <see cref="HttpRequestException"/>.
    /// </summary>
    Task<string?> Complete(IReadOnlyList<ChatMessage> messages, float temperature);
}
