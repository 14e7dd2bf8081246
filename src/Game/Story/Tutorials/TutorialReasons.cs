namespace Quenvell.Game;

/// <summary>
/// Begins the lessons that are due. It looks again and again, so none is lost because another one ran or was left, because the player
/// travelled on or because the game was closed. A reason has to last for a moment, and longer while he steers: who only flies past is left in peace.
/// What teaches a new button of the HUD can wait until the player has turned away from what he is at.
/// </summary>
internal sealed class TutorialReasons(
    IEnumerable<ITutorialReason> reasons, IEnumerable<TutorialStart> starts, TutorialsSO settings, TutorialManager tutorials, TutorialReadiness readiness,
    Limelight limelight, GameInputModel input, CameraModel camera, OpenBillboards billboards, WindowsModel windows, Scenes scenes, SignalBus signalBus,
    Lifetime lifetime, GameTime time)
    : IInitializable, ITickable, IDisposable
{
    private const int TicksBetweenLooks = 12;
    private const double SecondsToLast = 0.6;
    private const double SecondsToLastInFlight = 4;
    private const double SecondsToRest = 0.3;
    private const double SecondsOfPeace = 30;

    private readonly ITutorialReason[] _reasons = [.. reasons];
    private readonly HashSet<TutorialTypeEnum> _ofButtons =
        [.. settings.Tutorials.Where(static lesson => TeachesButton(lesson.Value)).Select(static lesson => lesson.Key)];
    private readonly List<TutorialTypeEnum> _found = [];
    private InputMapEnum _map;
    private TutorialTypeEnum _due;
    private double _dueSince;
    private double _steeredAt = double.NegativeInfinity;
    private bool _isFlown;
    private TutorialTypeEnum _stuck;
    private double _stuckAt;

    /// <summary>Nobody is interrupted while he reads, claims, falls, travels or plays.</summary>
    private bool IsPlayerFree =>
        _map == InputMapEnum.Game && !_isFlown && !tutorials.IsTutorialStarted && limelight.IsFree && !input.IsBlocked && !windows.CoversWorld
        && !scenes.IsLoaded(nameof(SceneTypeEnum.MemoryGame));

    /// <summary>A building or a field is open to him. The singularity is where he comes by all the time.</summary>
    private bool IsAtSomething => billboards.AreAnyOpen && !billboards.StandOver(Vector3.Zero, 1);

    private bool IsSteering => time.Elapsed - _steeredAt < SecondsToRest;

    public void Initialize()
    {
        foreach (var start in starts) start.Join(signalBus, lifetime);
        signalBus.Subscribe<ChangeInputMapSignal>(signal => _map = signal.InputMap, lifetime);
        signalBus.Subscribe<StopTutorialSignal>(OnStop, lifetime);
        signalBus.Subscribe<CameraPositionFinishSignal>(() => _isFlown = false, lifetime);
        camera.FlyPerformed += OnFly;
        camera.JoystickMovePerformed += OnSteer;
        signalBus.Subscribe<WormholeAnimationEndSignal>(() => _stuck = TutorialTypeEnum.None, lifetime);
    }

    public void Tick()
    {
        if (time.Tick % TicksBetweenLooks != 0) return;
        var due = IsPlayerFree ? FindDue() : TutorialTypeEnum.None;
        if (due != _due) (_due, _dueSince) = (due, time.Elapsed);
        else if (due != TutorialTypeEnum.None && time.Elapsed - _dueSince >= (IsSteering ? SecondsToLastInFlight : SecondsToLast))
            signalBus.Fire(new TutorialSignal(due));
    }

    public void Dispose()
    {
        camera.FlyPerformed -= OnFly;
        camera.JoystickMovePerformed -= OnSteer;
    }

    private TutorialTypeEnum FindDue()
    {
        foreach (var reason in _reasons)
        {
            _found.Clear();
            reason.FindDue(_found);
            foreach (var lesson in _found) if (CanBegin(lesson)) return lesson;
        }

        return TutorialTypeEnum.None;
    }

    private bool CanBegin(TutorialTypeEnum lesson) =>
        lesson != TutorialTypeEnum.None && !tutorials.IsTutorialDone(lesson) && !IsStuck(lesson) && !(_ofButtons.Contains(lesson) && IsAtSomething)
        && readiness.IsReady(lesson);

    /// <summary>The first button that it lights is the one that it opens.</summary>
    private static bool TeachesButton(TutorialSO lesson) =>
        lesson.TutorialSteps.SelectMany(static step => step.UIElements).FirstOrDefault() is var first && first != UITypeEnum.None
        && lesson.TutorialSteps.Exists(step => step.FeatureToUnlock == first);

    /// <summary>He has pressed a sign and is on his way.</summary>
    private void OnFly(Vector3 place) => _isFlown = true;

    private void OnSteer(Vector2 direction)
    {
        if (direction != Vector2.Zero) (_steeredAt, _isFlown) = (time.Elapsed, false);
    }

    private bool IsStuck(TutorialTypeEnum lesson) => lesson == _stuck && time.Elapsed - _stuckAt < SecondsOfPeace;

    private void OnStop(StopTutorialSignal signal)
    {
        if (signal.IsStuck) (_stuck, _stuckAt) = (tutorials.CurrentTutorial, time.Elapsed);
    }
}
