namespace Quenvell.Game;

/// <summary>
/// Explains how black holes grow when the player has come to the first one and could pay for its growth. Star cores that they lack are given to them once.
/// </summary>
internal sealed class BlackHoleLessons(
    GameECSViewsManager views, BlackHoleManager blackHoles, BlackHoleUpgrades growth, TutorialManager tutorials, ResourcesMediator wallet,
    SignalBus signalBus, Lifetime lifetime) : ITutorialReason, IInitializable
{
    private const TutorialTypeEnum Lesson = TutorialTypeEnum.BlackHoleUpgradesTutorial;

    private bool _isNear;

    private bool IsDue => _isNear && views.IsInSpace && !tutorials.IsTutorialDone(Lesson)
        && blackHoles.GetCurrentBlackHole() is { BlackHoleState: BlackHoleStateEnum.BlackHole } blackHole && growth.HasEnoughStars(blackHole)
        && growth.GetPrice(blackHole).All(cost =>
            wallet.ReturnResourceValue(cost.Key) >= cost.Value || (cost.Key == ResourceTypeEnum.StarCore && !blackHole.HasGivenCores));

    public void Initialize()
    {
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        signalBus.Subscribe<TutorialSignal>(OnLesson, lifetime);
    }

    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (IsDue) due.Add(Lesson);
    }

    private double CoresMissing(BlackHoleData blackHole) =>
        growth.GetPrice(blackHole).GetValueOrDefault(ResourceTypeEnum.StarCore) - wallet.ReturnResourceValue(ResourceTypeEnum.StarCore);

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != GameEntityTypeEnum.InitialSingularity) return;
        _isNear = signal.HasEntered;
        if (!_isNear && !tutorials.IsTutorialDone(Lesson)) signalBus.Fire(new StopTutorialSignal { TutorialType = Lesson });
    }

    private void OnLesson(TutorialSignal signal)
    {
        if (signal.TutorialTypeToPlay != Lesson || blackHoles.GetCurrentBlackHole() is not { } blackHole) return;
        if (blackHole.HasGivenCores || CoresMissing(blackHole) is not (> 0 and var missing)) return;
        blackHoles.NoteGift(blackHole);
        signalBus.Fire(ResourceSignal.Add(ResourceTypeEnum.StarCore, (int)missing));
    }
}
