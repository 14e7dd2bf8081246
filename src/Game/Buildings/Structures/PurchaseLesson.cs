namespace Quenvell.Game;

/// <summary>
/// Explains the first thing that a building of the quests sells, to a player who stands at it and can pay. Who comes too poor
/// hears of it as soon as he has enough; who leaves is left in peace. Who has bought it by himself, or has closed the game in the
/// middle of the lesson, gets what the lesson opens all the same.
/// </summary>
internal abstract class PurchaseLesson(
    GameEntityTypeEnum kind, StructureTypeEnum structure, TutorialTypeEnum lesson, MissionIDTypeEnum mission,
    StructureMediator structures, QuestMediator quests, TutorialManager tutorials, TutorialCompletion completion, SignalBus signalBus, Lifetime lifetime) : ITutorialReason, IInitializable
{
    private bool _isNear;

    /// <summary>The first thing can be bought, and the player has what it costs.</summary>
    protected abstract bool CanBuy { get; }

    /// <summary>The first thing is the player's.</summary>
    protected abstract bool IsBought { get; }

    public void Initialize()
    {
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        signalBus.Subscribe<UpdateResourceViewsSignal>(OnWallet, lifetime);
        Settle();
    }

    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        if (_isNear && structures.IsStructureBuilt(structure) && quests.GetMissionByType(mission) is not { IsCompleted: true } && CanBuy) yield return lesson;
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != kind) return;
        _isNear = signal.DetectionActionType == GameEntityProximityDetectionActionTypeEnum.Enter;
        if (_isNear)
        {
            Begin();
            return;
        }

        signalBus.Fire(new StopTutorialSignal { TutorialType = lesson });
        Settle();
    }

    private void OnWallet()
    {
        Settle();
        Begin();
    }

    private void Begin()
    {
        if (_isNear && !tutorials.IsTutorialStarted && !tutorials.IsTutorialDone(lesson) && FindDue().Any()) signalBus.Fire(new TutorialSignal(lesson));
    }

    private void Settle()
    {
        var isRunning = tutorials.IsTutorialStarted && tutorials.CurrentTutorial == lesson;
        if (IsBought && !isRunning && !tutorials.IsTutorialDone(lesson)) completion.Note(lesson);
    }
}
