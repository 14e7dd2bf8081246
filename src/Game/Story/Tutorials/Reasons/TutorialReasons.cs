namespace Quenvell.Game;

/// <summary>
/// Begins the lessons that are due. The reasons are checked again and again, so no lesson is lost if another one was running, the player travelled, or the game
/// was closed. A reason must last for a moment. During a flight only lessons that just speak begin. Others wait until the player rests and has had time to
/// claim a reward. Those about a new button of the HUD wait for <see cref="TimeToLearn"/>.
/// </summary>
internal sealed class TutorialReasons(
    IEnumerable<ITutorialReason> reasons, TutorialsSO settings, TutorialManager tutorials, TutorialReadiness readiness, TimeToLearn timeToLearn,
    PlayerAttention player, UnaskedShows shows, StarTimers stars, QuestMediator quests, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : IInitializable, ITickable
{
    private const int TicksBetweenLooks = 12;
    private const double SecondsToLast = 0.6;
    private const double SecondsToLastInFlight = 4;

    /// <summary>Time after a mission in which the player can claim its reward before the next lesson.</summary>
    private const double SecondsToClaim = 15;

    /// <summary>A lesson that rests for longer was refused for other reasons than a reward that waits.</summary>
    private const double SecondsForReward = 30;

    private readonly ITutorialReason[] _reasons = [.. reasons];
    private readonly HashSet<TutorialTypeEnum> _ofButtons =
    [
        .. settings.Tutorials.Where(static lesson => lesson.Value is { TeachesButton: true } or { About: not UITypeEnum.None })
            .Select(static lesson => lesson.Key),
    ];
    private readonly HashSet<TutorialTypeEnum> _spoken =
        [.. settings.Tutorials.Where(static lesson => lesson.Value.OnlySpeaks).Select(static lesson => lesson.Key)];
    private readonly List<TutorialTypeEnum> _found = [];
    private readonly Dictionary<TutorialTypeEnum, double> _restingUntil = [];
    private TutorialTypeEnum _due;
    private double _dueSince;
    private double _claimsUntil;

    /// <summary>The last lesson that the player has left, if a reward was waiting then. Otherwise None.</summary>
    private TutorialTypeEnum _leftForReward;

    public void Initialize()
    {
        signalBus.Subscribe<StopTutorialSignal>(OnStop, lifetime);
        signalBus.Subscribe<WormholeAnimationEndSignal>(_restingUntil.Clear, lifetime);
        signalBus.Subscribe<MissionCompleteSignal>(() => _claimsUntil = time.Elapsed + SecondsToClaim, lifetime);
        signalBus.Subscribe<MissionClaimSignal>(OnClaim, lifetime);
    }

    public void Tick()
    {
        if (time.Tick % TicksBetweenLooks != 0) return;
        var isFree = player.IsFree && !stars.IsEndAwaited;
        timeToLearn.Note(isFree, isTaught: tutorials.IsTutorialStarted && _ofButtons.Contains(tutorials.CurrentTutorial));
        var due = isFree ? FindDue() : TutorialTypeEnum.None;
        if (due != _due) (_due, _dueSince) = (due, time.Elapsed);
        else if (due != TutorialTypeEnum.None && time.Elapsed - _dueSince >= (player.IsFlying ? SecondsToLastInFlight : SecondsToLast))
            signalBus.Fire(new TutorialSignal(due));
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

    private bool CanBegin(TutorialTypeEnum lesson)
    {
        if (lesson == TutorialTypeEnum.None || tutorials.IsTutorialDone(lesson)) return false;
        var isResting = _restingUntil.GetValueOrDefault(lesson) > time.Elapsed;
        return !isResting && (_spoken.Contains(lesson) || MayShow(lesson)) && readiness.IsReady(lesson);
    }

    private bool MayShow(TutorialTypeEnum lesson) =>
        !player.IsFlying && shows.MayBegin && !player.HasOffer && time.Elapsed >= _claimsUntil && (timeToLearn.IsNow || !_ofButtons.Contains(lesson));

    /// <summary>A lesson that was left for a reward comes back at once.</summary>
    private void OnClaim()
    {
        _claimsUntil = 0;
        _restingUntil.Remove(_leftForReward);
    }

    private void OnStop(StopTutorialSignal signal)
    {
        if (signal.Rest <= 0) return;
        _restingUntil[tutorials.CurrentTutorial] = time.Elapsed + signal.Rest;
        _leftForReward = signal.Rest <= SecondsForReward && quests.IsRewardWaiting() ? tutorials.CurrentTutorial : TutorialTypeEnum.None;
    }
}
