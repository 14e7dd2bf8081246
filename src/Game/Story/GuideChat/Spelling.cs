namespace Quenvell.Game;

/// <summary>Corrects typing errors in words that the guide knows.</summary>
internal sealed class Spelling(IEnumerable<string> phrases)
{
    /// <summary>Shorter words are too similar to each other.</summary>
    private const int LeastLetters = 5;

    private readonly HashSet<string> _words = [.. phrases.SelectMany(static phrase => phrase.Split(' ')).Where(static word => word.Length >= LeastLetters)];

    public string Correct(string text) => string.Join(' ', Question.ToPhrase(text).Split(' ').Select(CorrectWord));

    private string CorrectWord(string word) =>
        word.Length < LeastLetters || _words.Contains(word) ? word : _words.FirstOrDefault(known => IsNear(word, known)) ?? word;

    /// <summary>Whether one letter is missing, added or wrong, or two neighbours have changed places.</summary>
    private static bool IsNear(string word, string known)
    {
        var shorter = Math.Min(word.Length, known.Length);
        var (start, end) = (0, 0);
        while (start < shorter && word[start] == known[start]) start++;
        while (end < shorter - start && word[^(end + 1)] == known[^(end + 1)]) end++;
        var (typed, meant) = (word[start..^end], known[start..^end]);
        return Math.Max(typed.Length, meant.Length) <= 1 || (typed is [var first, var second] && meant is [var a, var b] && first == b && second == a);
    }
}
