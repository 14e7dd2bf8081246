namespace Quenvell.Game;

/// <summary>Begins a lesson, also one that is done, as soon as no other runs.</summary>
internal sealed class TeachStep(TutorialTypeEnum lesson) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        var tutorials = play.View.Get<TutorialManager>();
        if (tutorials.IsTutorialStarted) return false;
        tutorials.RemoveElementFromSave(lesson);
        play.View.Get<SignalBus>().Fire(new TutorialSignal(lesson));
        return true;
    }
}
