namespace Quenvell.Game;

/// <summary>
/// Answers from what the game knows, without any service: with the topic of which the question has the most words, with the way to a resource, or with what
/// there is to read about a thing that it names.
/// </summary>
public sealed class GuideNotes(GuideTopicsSO topics, GuideAdvice advice, GuideDirections directions, GuideReference reference, SeededRandom random)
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
        return answer.Replace("<sub>", "", StringComparison.Ordinal).Replace("</sub>", "", StringComparison.Ordinal); // His bubbles know no markup.
    }

    /// <summary>It is about what the player should do next.</summary>
    public bool IsAboutNextStep(string text)
    {
        var question = Understand(text);
        return IsAboutNextStep(question, FindTopic(question).Weight) && !question.Has(topics.PastimeWords);
    }

    /// <summary>Words are only corrected where he would have no answer.</summary>
    private Question Understand(string text) => new Question(text) is var typed && Find(typed) is not null ? typed : new Question(Spelling.Correct(text));

    private bool IsAboutNextStep(Question question, int known) => question.Weigh(topics.NextStepWords) > known && !question.Has(topics.PurposeWords);

    /// <summary>The first one wins a draw.</summary>
    private (GuideTopic? Topic, int Weight) FindTopic(Question question) =>
        topics.Topics.Select(topic => ((GuideTopic?)topic, question.Weigh(topic.Words))).MaxBy(static known => known.Item2);

    private string? Find(Question question)
    {
        var (topic, known) = FindTopic(question);
        if (IsAboutNextStep(question, known))
        {
            var steps = question.Has(topics.PastimeWords) ? advice.TellPastimes() : advice.Tell();
            return steps.Length > 0 ? steps : topics.NothingLeft;
        }

        if (question.Has(topics.SourceWords) && reference.FindSource(question, known) is { } source) return source;
        return reference.Find(question, known) ?? (known > 0 ? Tell(topic!, question) : null);
    }

    /// <summary>Also what opens it, for who can't have it yet.</summary>
    private string Tell(GuideTopic topic, Question question)
    {
        var answer = question.Has(topics.WhereWords) ? directions.TellPlace(topic) : question.Has(topics.HowWords) ? topic.How : "";
        return $"{(answer.Length > 0 ? answer : topic.Answer)} {directions.TellOpening(topic)}".TrimEnd();
    }
}
