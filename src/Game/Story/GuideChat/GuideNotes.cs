namespace Quenvell.Game;

/// <summary>
/// Answers questions from the game's own texts, without any service: with the topic that matches the most words of the question, with the way to a resource, or
/// with the text about something that the question names.
/// </summary>
public sealed class GuideNotes(
    GuideTopicsSO topics, GuideAdvice advice, GuideDirections directions, GuideReference reference, Pastimes pastimes, QuestMediator quests,
    SeededRandom random)
{
    private const int Suggested = 3;

    private Spelling? _spelling;
    private string _lastUnknown = "";

    public string OfflineNotice => topics.OfflineNotice;

    private Spelling Spelling => _spelling ??= new Spelling([.. topics.Topics.SelectMany(static topic => topic.Words), .. reference.Names]);

    public string Greet() => random.Pick(topics.Greetings);

    public string Answer(string text)
    {
        var answer = Find(Understand(text))
            ?? (_lastUnknown = random.Pick([.. topics.Unknown.Where(answer => answer != _lastUnknown)]));
        return answer.Replace("<sub>", "", StringComparison.Ordinal).Replace("</sub>", "", StringComparison.Ordinal); // The chat shows no markup.
    }

    /// <summary>Returns what takes the player to the subject of the question, or null if the answer names no place to go to.</summary>
    public Action? FindWay(string text)
    {
        var question = Understand(text);
        var (topic, known) = FindTopic(question);
        if (IsAboutNextStep(question, known)) return question.Has(topics.PastimeWords) ? null : advice.SetOut;
        return known > 0 && FindNamed(question, known) is null ? directions.FindWay(topic!) : null;
    }

    /// <summary>
    /// Returns questions that the player may want to ask about what they know. Each time they have asked something, there are others.
    /// </summary>
    public IEnumerable<string> Suggest(int timesAsked)
    {
        List<string> known =
        [
            .. topics.Suggestions.Where(one => one.Value == MissionIDTypeEnum.None || quests.IsClaimed(one.Value)).Select(static one => one.Key),
        ];
        return known.Skip(timesAsked * Suggested % known.Count).Concat(known).Take(Suggested);
    }

    /// <summary>Typing errors are corrected only if the text as typed has no answer.</summary>
    private Question Understand(string text) => new Question(text) is var typed && Find(typed) is not null ? typed : new Question(Spelling.Correct(text));

    private bool IsAboutNextStep(Question question, int known) => question.Weigh(topics.NextStepWords) > known && !question.Has(topics.PurposeWords);

    /// <summary>Among topics with equal weight the first one wins.</summary>
    private (GuideTopic? Topic, int Weight) FindTopic(Question question) =>
        topics.Topics.Select(topic => ((GuideTopic?)topic, question.Weigh(topic.Words))).MaxBy(static known => known.Item2);

    private string? Find(Question question)
    {
        if (question.Has(topics.IdleWords)) return pastimes.TellIdle() is { Length: > 0 } idle ? idle : topics.NoneIdle;
        var (topic, known) = FindTopic(question);
        if (IsAboutNextStep(question, known))
        {
            if (question.Has(topics.PastimeWords) && advice.TellPastimes() is { Length: > 0 } ideas) return ideas;
            return advice.Tell() is { Length: > 0 } steps ? steps : topics.NothingLeft;
        }

        return FindNamed(question, known) ?? (known > 0 ? Tell(topic!, question) : null);
    }

    /// <summary>Returns the text about something that the question names, or null if a topic with this weight fits better.</summary>
    private string? FindNamed(Question question, int known) =>
        (question.Has(topics.SourceWords) ? reference.FindSource(question, known) : null) ?? reference.Find(question, known);

    /// <summary>The answer also says what opens the subject, if the player can't have it yet.</summary>
    private string Tell(GuideTopic topic, Question question)
    {
        var answer = question.Has(topics.WhereWords) ? directions.TellPlace(topic)
            : question.Has(topics.HowWords) ? topic.How
            : "";
        return $"{(answer.Length > 0 ? answer : topic.Answer)} {directions.TellOpening(topic)}".TrimEnd();
    }
}
