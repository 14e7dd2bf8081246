namespace Quenvell.Game;

/// <summary>
/// Explains the first purchase in a building of the quests. The lesson starts when the player is there and can pay, and stops when they leave.
/// </summary>
internal abstract class PurchaseLesson(
    GameEntityTypeEnum kind, StructureTypeEnum structure, TutorialTypeEnum lesson,
    StructureMediator structures, SignalBus signalBus, Lifetime lifetime) : ITutorialReason, IInitializable
{
    private bool _isNear;

    /// <summary>Whether the first purchase is still to be made and the player can pay for it.</summary>
    protected abstract bool CanBuy { get; }

    public void Initialize() => signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);

    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (_isNear && structures.IsStructureBuilt(structure) && CanBuy) due.Add(lesson);
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != kind) return;
        _isNear = signal.HasEntered;
        if (!_isNear) signalBus.Fire(new StopTutorialSignal { TutorialType = lesson });
    }
}
