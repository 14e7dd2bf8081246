namespace Quenvell.Game;

/// <summary>
/// Explains the first thing that a building of the quests sells, to a player who stands at it and can pay. Who comes too poor
/// hears of it as soon as he has enough; who leaves is left in peace.
/// </summary>
internal abstract class PurchaseLesson(
    GameEntityTypeEnum kind, StructureTypeEnum structure, TutorialTypeEnum lesson,
    StructureMediator structures, SignalBus signalBus, Lifetime lifetime) : ITutorialReason, IInitializable
{
    private bool _isNear;

    /// <summary>The first thing is still to be bought, and the player has what it costs.</summary>
    protected abstract bool CanBuy { get; }

    public void Initialize() => signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);

    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (_isNear && structures.IsStructureBuilt(structure) && CanBuy) due.Add(lesson);
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != kind) return;
        _isNear = signal.DetectionActionType == GameEntityProximityDetectionActionTypeEnum.Enter;
        if (!_isNear) signalBus.Fire(new StopTutorialSignal { TutorialType = lesson });
    }
}
