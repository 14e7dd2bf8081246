namespace Quenvell.Game;

/// <summary>Shows the first layer when the world is ready, and starts the lesson that was open when the game was closed.</summary>
public sealed class GameController : SceneComponent
{
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly PendingTutorials _pendingTutorials = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly FirebaseManager _firebaseManager = null!;
    [Service] private readonly GameECSViewsManager _views = null!;

    private bool _isBehind;

    protected override void Created()
    {
        _signalBus.Subscribe<InitializeGridSizeSignal>(OnGridSize, Object.Lifetime);
        _signalBus.Subscribe<GamePauseSignal>(OnPaused, Object.Lifetime);
        _signalBus.Subscribe<GameResumeSignal>(() => _isBehind = true, Object.Lifetime);
    }

    /// <summary>
    /// Rebuilds the layer after a pause, since resources have grown back in the meantime. This waits for the end of a lesson, which may have placed its own
    /// objects.
    /// </summary>
    protected override void Updated()
    {
        if (!_isBehind || _tutorials.IsTutorialStarted) return;
        _isBehind = false;
        if (!_views.IsInSpace) _signalBus.Fire(GameECSViewSignal.For(_views.CurrentLayerType));
    }

    private void OnGridSize()
    {
        if (_pendingTutorials.Find() is not TutorialTypeEnum.None and var pending) _signalBus.Fire(new TutorialSignal(pending));
        _signalBus.Fire(GameECSViewSignal.For(LayerTypeEnum.QGP));
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.WelcomeTutorial));
    }

    private void OnPaused()
    {
        if (!_tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial))
            _firebaseManager.LogEvent(FirebaseAnalyticsEventsKeys.PlayerLeftGameDuringWelcomeTutorial);
    }
}
