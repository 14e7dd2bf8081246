namespace Quenvell.Utils;

/// <summary>Estimates how many tokens a service has to read.</summary>
public static class GPTTokenCounter
{
    private const double LettersPerToken = 3.2;

    public static int GetAverageConversationTokenAmount(IEnumerable<ChatMessage> messages) =>
        (int)Math.Ceiling(messages.Sum(static message => message.Content.Length) / LettersPerToken);
}
