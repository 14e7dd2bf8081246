namespace Quenvell.Game;

/// <summary>
/// Answers questions from the game's own texts, without any service: with the topic that matches the most words of the question, with the way to a resource, or
/// with the text about something that the question names.
/// </summary>
public sealed class GuideNotes(
    GuideTopicsSO topics, GuideAdvice advice, GuideDirections directions, GuideReference reference, Pastimes pastimes, SeededRandom random)
{
    private Spelling? _spelling;
    private string _lastUnknown = "";

    public string OfflineNotice => topics.OfflineNotice;

    public string Greet() => random.Pick(topics.Greetings);

    private Spelling Spelling => _spelling ??= new Spelling([.. topics.Topics.SelectMany(static topic => topic.Words), .. reference.Names]);

    public string Answer(string text)
    {
        var answer = Find(Understand(text))
            ?? (_lastUnknown = random.Pick([.. topics.Unknown.Where(answer => answer != _lastUnknown)]));
        return answer.Replace("<sub>", "", StringComparison.Ordinal).Replace("</sub>", "", StringComparison.Ordinal); // The chat shows no markup.
    }

    public bool IsAboutNextStep(string text)
    {
        var question = Understand(text);
        return IsAboutNextStep(question, FindTopic(question).Weight) && !question.Has(topics.PastimeWords);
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
            var steps = question.Has(topics.PastimeWords) ? advice.TellPastimes() : advice.Tell();
            return steps.Length > 0 ? steps : topics.NothingLeft;
        }

        if (question.Has(topics.SourceWords) && reference.FindSource(question, known) is { } source) return source;
        return reference.Find(question, known) ?? (known > 0 ? Tell(topic!, question) : null);
    }

    /// <summary>The answer also says what opens the subject, if the player can't have it yet.</summary>
    private string Tell(GuideTopic topic, Question question)
    {
        var answer = question.Has(topics.WhereWords) ? directions.TellPlace(topic)
            : question.Has(topics.HowWords) ? topic.How
            : "";
        return $"{(answer.Length > 0 ? answer : topic.Answer)} {directions.TellOpening(topic)}".TrimEnd();
    }
}
