using System.Text;

namespace Quenvell.Game;

/// <summary>
/// Answers questions from the game's own texts, without any service: with the open mission, with the topic that has the most words of the question, or with the
/// beginning of a page of the compendium that the question names.
/// </summary>
public sealed class GuideNotes(GuideTopicsSO topics, CompendiumSO compendium, QuestMediator quests, SeededRandom random)
{
    private const int SentencesToQuote = 2;

    private string _lastUnknown = "";

    public string OfflineNotice => topics.OfflineNotice;

    public string Greet() => random.Pick(topics.Greetings);

    public string Answer(string question)
    {
        var words = Simplify(question);
        var best = topics.Topics.MaxBy(topic => Weigh(topic.Words, words)); // Among topics with equal weight the first one wins.
        var known = best is null ? 0 : Weigh(best.Words, words);
        if (Weigh(topics.NextStepWords, words) > known) return TellNextStep();
        var page = compendium.CompendiumPages.MaxBy(page => Weigh([NameOf(page)], words));
        if (page is not null && Weigh([NameOf(page)], words) > known) return BeginningOf(page);
        return known > 0 ? best!.Answer : _lastUnknown = random.Pick([.. topics.Unknown.Where(answer => answer != _lastUnknown)]);
    }

    /// <summary>A phrase of several words weighs more than its words one by one.</summary>
    private static int Weigh(List<string> phrases, string words) =>
        phrases.Where(phrase => words.Contains($" {phrase} ", StringComparison.Ordinal)).Sum(static phrase =>
        {
            var length = phrase.Count(static letter => letter == ' ') + 1;
            return length * length;
        });

    private static string NameOf(CompendiumPage page)
    {
        var name = Simplify(page.Title).Trim();
        return name.StartsWith("the ", StringComparison.Ordinal) ? name[4..] : name;
    }

    private static string BeginningOf(CompendiumPage page) => string.Join(". ", page.Text.Split(". ").Take(SentencesToQuote)).TrimEnd('.') + ".";

    /// <summary>Returns the text in lower case, with one space around each word.</summary>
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

    private string TellNextStep()
    {
        if (quests.GetQuests().Exists(static quest => quest.HasReward)) return topics.RewardWaits;
        var open = quests.GetQuests().Where(static quest => quest.IsOpen).SelectMany(static quest => quest.MissionDataList);
        return open.FirstOrDefault(static mission => !mission.IsCompleted)?.Settings is { } next
            ? $"\"{next.MissionTitle}\". {next.MissionDescription}"
            : topics.NothingLeft;
    }
}
