using System.Text;

namespace Quenvell.Game;

/// <summary>
/// Answers from what the game knows, without any service: with the topic of which the question has the most words, with the places where a
/// resource is found, or with the beginning of a page of the compendium that it names.
/// </summary>
public sealed class GuideNotes(GuideTopicsSO topics, CompendiumSO compendium, GuideAdvice advice, ResourcesMediator resources, SeededRandom random)
{
    private const int SentencesToQuote = 2;

    private string _lastUnknown = "";

    public string OfflineNotice => topics.OfflineNotice;

    public string Greet() => random.Pick(topics.Greetings);

    public string Answer(string question)
    {
        var words = WordsOf(question);
        var best = topics.Topics.MaxBy(topic => WeightOf(topic.Words, words)); // The first one wins a draw.
        var (known, next) = (best is null ? 0 : WeightOf(best.Words, words), WeightOf(topics.NextStepWords, words));
        if (next > known) return advice.Tell() is { Length: > 0 } steps ? steps : topics.NothingLeft;
        if (!TellsSource(best, words) && FindPlaces(words) is { } places) return $"{topics.SourceAnswer} {places}.";
        var page = compendium.CompendiumPages.MaxBy(page => WeightOf([NameOf(page)], words));
        if (page is not null && WeightOf([NameOf(page)], words) > known) return BeginningOf(page);
        return known > 0 ? best!.Answer : _lastUnknown = random.Pick([.. topics.Unknown.Where(answer => answer != _lastUnknown)]);
    }

    /// <summary>Phrases say more than their words do one by one.</summary>
    private static int WeightOf(List<string> phrases, string words) =>
        phrases.Where(phrase => words.Contains($" {phrase} ", StringComparison.Ordinal)).Sum(static phrase =>
        {
            var length = phrase.Count(static letter => letter == ' ') + 1;
            return length * length;
        });

    /// <summary>"get nucleons" is among the topic's phrases, so it knows more than a list of places.</summary>
    private bool TellsSource(GuideTopic? topic, string words) => topic is not null && topic.Words.Exists(phrase =>
        words.Contains($" {phrase} ", StringComparison.Ordinal)
        && topics.SourceWords.Exists(source => phrase.StartsWith($"{source} ", StringComparison.Ordinal)));

    /// <summary>Where the resource comes from that the question is about.</summary>
    private string? FindPlaces(string words)
    {
        if (WeightOf(topics.SourceWords, words) == 0) return null;
        var (resource, weight) = Enum.GetValues<ResourceTypeEnum>().Select(resource => (resource, WeightOf(NamesOf(resource), words)))
            .MaxBy(static named => named.Item2);
        return weight > 0 && resources.GetPlaces(resource).ToList() is { Count: > 0 } places ? string.Join(", ", places) : null;
    }

    private static List<string> NamesOf(ResourceTypeEnum resource)
    {
        var name = WordsOf(ResourceTexts.NameOf(resource)).Trim();
        return [name, name + "s"];
    }

    private static string NameOf(CompendiumPage page)
    {
        var name = WordsOf(page.Title).Trim();
        return name.StartsWith("the ", StringComparison.Ordinal) ? name[4..] : name;
    }

    private static string BeginningOf(CompendiumPage page) => string.Join(". ", page.Text.Split(". ").Take(SentencesToQuote)).TrimEnd('.') + ".";

    /// <summary>In small letters, with one space around each.</summary>
    private static string WordsOf(string question)
    {
        var words = new StringBuilder(" ");
        foreach (var letter in question.ToLowerInvariant())
        {
            if (char.IsLetterOrDigit(letter)) words.Append(letter);
            else if (letter is not ('\'' or '’') && words[^1] != ' ') words.Append(' ');
        }

        return words.Append(' ').ToString();
    }
}
