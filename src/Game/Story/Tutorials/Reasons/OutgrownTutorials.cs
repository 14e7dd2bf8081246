namespace Quenvell.Game;

/// <summary>Whoever has done by himself what a lesson teaches needs it no more, and has what it would have opened.</summary>
internal sealed class OutgrownTutorials(
    TutorialsSO settings, QuestMediator quests, GameECSViewsManager views, TutorialManager tutorials, TutorialCompletion completion, SignalBus signalBus,
    Lifetime lifetime) : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<MissionCompleteSignal>(Check, lifetime);
        signalBus.Subscribe<WormholeAnimationEndSignal>(Check, lifetime);
        signalBus.Subscribe<StopTutorialSignal>(Check, lifetime); // He may have done it in the lesson, and left before its end.
        Check();
    }

    private void Check()
    {
        foreach (var (type, tutorial) in settings.Tutorials)
        {
            if (!tutorials.IsTaught(type) && IsOutgrown(tutorial) && !tutorials.IsTutorialDone(type)) completion.Note(type);
        }
    }

    private bool IsOutgrown(TutorialSO tutorial) =>
        tutorial.TaughtLayer == views.CurrentLayerType || quests.IsCompleted(tutorial.TaughtMission);
}
