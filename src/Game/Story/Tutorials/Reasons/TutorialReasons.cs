namespace Quenvell.Game;

/// <summary>
/// Begins the lessons that are due. The reasons are checked again and again, so no lesson is lost if another one was running, the player travelled, or the game
/// was closed.
/// </summary>
internal sealed class TutorialReasons(
    IEnumerable<ITutorialReason> reasons, TutorialManager tutorials, TutorialReadiness readiness, PlayerHolds holds, WindowsModel windows,
    FeatureScenes otherScenes, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : IInitializable, ITickable
{
    private const int TicksBetweenLooks = 12;

    /// <summary>A reason must last for a moment, in which the player sees what has led to it.</summary>
    private const double SecondsToLast = 0.6;

    private readonly ITutorialReason[] _reasons = [.. reasons];
    private readonly List<TutorialTypeEnum> _found = [];
    private readonly Dictionary<TutorialTypeEnum, double> _restingUntil = [];
    private InputMapEnum _map;
    private TutorialTypeEnum _due;
    private double _dueSince;

    /// <summary>Nobody is interrupted in a window, in another scene or by a second lesson.</summary>
    private bool IsPlayerFree => _map == InputMapEnum.Game && !tutorials.IsTutorialStarted && !windows.HidesWorld && !otherScenes.AreShown
        && !holds.IsHeld(PlayerHoldEnum.Input | PlayerHoldEnum.Buttons);

    public void Initialize()
    {
        signalBus.Subscribe<ChangeInputMapSignal>(signal => _map = signal.InputMap, lifetime);
        signalBus.Subscribe<StopTutorialSignal>(OnStop, lifetime);
    }

    public void Tick()
    {
        if (time.Tick % TicksBetweenLooks != 0) return;
        var due = IsPlayerFree ? FindDue() : TutorialTypeEnum.None;
        if (due != _due) (_due, _dueSince) = (due, time.Elapsed);
        else if (due != TutorialTypeEnum.None && time.Elapsed - _dueSince >= SecondsToLast) signalBus.Fire(new TutorialSignal(due));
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

    private bool CanBegin(TutorialTypeEnum lesson) => lesson != TutorialTypeEnum.None && !tutorials.IsTutorialDone(lesson)
        && _restingUntil.GetValueOrDefault(lesson) <= time.Elapsed && readiness.IsReady(lesson);

    private void OnStop(StopTutorialSignal signal)
    {
        if (signal.Rest > 0) _restingUntil[tutorials.CurrentTutorial] = time.Elapsed + signal.Rest;
    }
}
