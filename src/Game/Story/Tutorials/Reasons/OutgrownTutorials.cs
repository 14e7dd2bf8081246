namespace Quenvell.Game;

/// <summary>Marks lessons as done if the player has already done what they teach, and unlocks what these lessons would have opened.</summary>
internal sealed class OutgrownTutorials(
    TutorialsSO settings, QuestMediator quests, GameECSViewsManager views, TutorialManager tutorials, TutorialCompletion completion, SignalBus signalBus,
    Lifetime lifetime) : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<MissionCompleteSignal>(Check, lifetime);
        signalBus.Subscribe<WormholeAnimationEndSignal>(Check, lifetime);
        signalBus.Subscribe<StopTutorialSignal>(Check, lifetime); // The player may have done all that in the lesson, and left before its end.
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
