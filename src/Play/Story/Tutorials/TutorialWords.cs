namespace Quenvell.Play;

/// <summary>
/// "teach FunnelTutorial" starts a lesson. "learn 60" follows the running lesson to its end, and "learn 5 or leave" for at most this time. The number "lesson
/// FunnelTutorial" is 1 if the lesson is done, and "lessons" is 1 while one runs.
/// </summary>
public sealed class TutorialWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["teach", var name] when Enum.TryParse<TutorialTypeEnum>(name, out var lesson) => new TeachStep(lesson),
        ["learn", var seconds] => new LearnStep(PlayScript.Number(seconds), mayLeave: false),
        ["learn", var seconds, "or", "leave"] => new LearnStep(PlayScript.Number(seconds), mayLeave: true),
        _ => null,
    };

    public Func<Application, double>? Number(ReadOnlySpan<string> words)
    {
        if (words is ["lessons"]) return static game => game.Get<TutorialManager>().IsTutorialStarted ? 1 : 0;
        if (words is not ["lesson", var name] || !Enum.TryParse<TutorialTypeEnum>(name, out var type)) return null;
        return game => game.Get<TutorialManager>().IsTutorialDone(type) ? 1 : 0;
    }
}
