/*
 * Offers the lesson through FindDue while its conditions hold, and reacts when the lesson starts
 * or the player leaves. Proximity signals only set _isNear; the other conditions are read afresh
 * on each call.
 */
namespace Quenvell.Game;

/// <summary>
/// Explains how black holes grow when the player comes to the first one and enough stars have ended around it. Star cores that they lack are given to them.
/// </summary>
internal sealed class BlackHoleLessons(
    GameECSViewsManager views, BlackHoleManager blackHoles, BlackHoleUpgrades growth, TutorialManager tutorials, ResourcesMediator wallet,
    SignalBus signalBus, Lifetime lifetime) : ITutorialReason, IInitializable
{
    private const TutorialTypeEnum Lesson = TutorialTypeEnum.BlackHoleUpgradesTutorial;
    private const int StarCores = 5;

    private bool _isNear;

    /// <summary>
    /// Only a black hole in its first state counts. HasEnoughStars also rules out one that is still
    /// locked behind its quest.
    /// </summary>
    private bool IsDue => _isNear && views.IsInSpace && !tutorials.IsTutorialDone(Lesson)
        && blackHoles.GetCurrentBlackHole() is { BlackHoleState: BlackHoleStateEnum.BlackHole } blackHole && growth.HasEnoughStars(blackHole);

    public void Initialize()
    {
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        signalBus.Subscribe<TutorialSignal>(OnLesson, lifetime);
    }

    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (IsDue) due.Add(Lesson);
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        // Other objects send the same signal, and without this check they would overwrite _isNear.
        if (signal.GameEntityType != GameEntityTypeEnum.InitialSingularity) return;
        _isNear = signal.HasEntered;
        if (!_isNear && !tutorials.IsTutorialDone(Lesson)) signalBus.Fire(new StopTutorialSignal { TutorialType = Lesson });
    }

    private void OnLesson(TutorialSignal signal)
    {
        if (signal.TutorialTypeToPlay != Lesson) return;
        // Fills the wallet up to five and not beyond: with 2 star cores the player gets 3, with 5
        // or more nothing.
        var missing = StarCores - wallet.ReturnResourceValue(ResourceTypeEnum.StarCore);
        if (missing > 0) signalBus.Fire(ResourceSignal.Add(ResourceTypeEnum.StarCore, missing));
    }
}
