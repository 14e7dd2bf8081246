namespace Quenvell.Game;

/// <summary>Lets developers start any lesson, even one that is done.</summary>
public sealed class TutorialTrial(TutorialManager tutorials, SignalBus signalBus)
{
    public void Begin(TutorialTypeEnum lesson)
    {
        tutorials.RemoveElementFromSave(lesson);
        signalBus.Fire(new TutorialSignal(lesson));
    }
}
