namespace Quenvell.Utils;

/// <summary>Estimates how much a service has to read.</summary>
public static class GPTTokenCounter
{
    private const double LettersPerToken = 3.2;

    public static int GetAveragePromptTokenAmount(string text) => Tokens(text.Length);

    public static int GetAverageConversationTokenAmount(IEnumerable<ChatMessage> messages) => Tokens(messages.Sum(static message => message.Content.Length));

    private static int Tokens(int letters) => (int)Math.Ceiling(letters / LettersPerToken);
}
