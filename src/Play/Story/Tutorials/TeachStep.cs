namespace Quenvell.Play;

/// <summary>Starts a lesson as soon as no other one runs, even if it is already done.</summary>
internal sealed class TeachStep(TutorialTypeEnum lesson) : IPlayStep
{
    private int _left = 60 * GameTime.TicksPerSecond;

    public bool IsDone(Playthrough play)
    {
        var tutorials = play.View.Get<TutorialManager>();
        if (tutorials.IsTutorialStarted) return _left-- > 0 ? false : throw new PlayException($"{tutorials.CurrentTutorial} does not end");
        play.View.Get<TutorialTrial>().Begin(lesson);
        return true;
    }
}
