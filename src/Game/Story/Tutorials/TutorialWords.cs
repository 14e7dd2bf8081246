namespace Quenvell.Game;

/// <summary>"learn 60" follows a lesson until it is over; "lesson WelcomeTutorial" is 1 when that one is done, "lessons" counts what runs.</summary>
public sealed class TutorialWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["learn", var seconds] ? new LearnStep(double.Parse(seconds, System.Globalization.CultureInfo.InvariantCulture)) : null;

    public Func<Application, double>? Number(ReadOnlySpan<string> words)
    {
        if (words is ["lessons"]) return static game => game.Get<TutorialManager>().IsTutorialStarted ? 1 : 0;
        if (words is not ["lesson", var name] || !Enum.TryParse<TutorialTypeEnum>(name, out var type)) return null;
        return game => game.Get<TutorialManager>().IsTutorialDone(type) ? 1 : 0;
    }
}
