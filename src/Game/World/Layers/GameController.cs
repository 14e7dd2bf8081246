namespace Quenvell.Game;

/// <summary>Asks for the first view as soon as the world can show one, and for the tutorial that was due when the game was closed.</summary>
public sealed class GameController : SceneComponent
{
    private SignalBus _signalBus = null!;
    private PendingTutorials _pendingTutorials = null!;
    private TutorialManager _tutorialManager = null!;
    private FirebaseManager _firebaseManager = null!;
    private IHost _host = null!;

    public void Init(SignalBus signalBus, PendingTutorials pendingTutorials, TutorialManager tutorialManager, FirebaseManager firebaseManager, IHost host) =>
        (_signalBus, _pendingTutorials, _tutorialManager, _firebaseManager, _host) = (signalBus, pendingTutorials, tutorialManager, firebaseManager, host);

    protected override void Created()
    {
        _signalBus.Subscribe<InitializeGridSizeSignal>(OnGridSize, Object.Lifetime);
        _host.Paused += OnPaused;
    }

    protected override void Destroyed() => _host.Paused -= OnPaused;

    private void OnGridSize()
    {
        if (_pendingTutorials.Find() is not TutorialTypeEnum.None and var pending) _signalBus.Fire(new TutorialSignal(pending));
        _signalBus.Fire(GameECSViewSignal.For(LayerTypeEnum.QGP));
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.WelcomeTutorial));
    }

    private void OnPaused()
    {
        if (!_tutorialManager.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial))
            _firebaseManager.LogEvent(FirebaseAnalyticsEventsKeys.PlayerLeftGameDuringWelcomeTutorial);
    }
}
