using System.Text;

namespace Quenvell.Game;

/// <summary>The text that the player has typed, in lower case and with one space around each word.</summary>
internal readonly struct Question(string text)
{
    private readonly string _words = Simplify(text);

    /// <summary>Returns the text as a phrase that <see cref="Weigh"/> can find in a question.</summary>
    public static string ToPhrase(string text) => Simplify(text).Trim();

    /// <summary>How much of the question is about these phrases. A phrase of several words weighs more than its words one by one.</summary>
    public int Weigh(params IEnumerable<string> phrases)
    {
        var weight = 0;
        foreach (var phrase in phrases)
        {
            if (!_words.Contains($" {phrase} ", StringComparison.Ordinal)) continue;
            var length = phrase.Count(static letter => letter == ' ') + 1;
            weight += length * length;
        }

        return weight;
    }

    public bool Has(IEnumerable<string> phrases) => Weigh(phrases) > 0;

    private static string Simplify(string text)
    {
        var words = new StringBuilder(" ");
        foreach (var letter in text.ToLowerInvariant())
        {
            if (char.IsLetterOrDigit(letter)) words.Append(letter);
            else if (letter is not ('\'' or '’') && words[^1] != ' ') words.Append(' ');
        }

        return words.Append(' ').ToString();
    }
}
