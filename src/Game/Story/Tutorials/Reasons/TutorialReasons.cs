namespace Quenvell.Game;

/// <summary>
/// Begins the lessons that are due. It looks again and again, so none is lost because another one ran or was left, because the player
/// travelled on or because the game was closed. A reason has to last for a moment. Who flies only hears words, and those once he stays: what wants his eyes
/// or his hands waits until he rests and has had time to take his reward, and what teaches a new button of the HUD for a pause.
/// </summary>
internal sealed class TutorialReasons(
    IEnumerable<ITutorialReason> reasons, TutorialsSO settings, TutorialManager tutorials, TutorialReadiness readiness,
    PlayerAttention player, QuestMediator quests, TimeManager timers, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : IInitializable, ITickable
{
    private const int TicksBetweenLooks = 12;
    private const double SecondsToLast = 0.6;
    private const double SecondsToLastInFlight = 4;

    /// <summary>Who stands still for so long, also while he reads or claims something, is not on his way anywhere.</summary>
    private const double SecondsToPause = 3;

    /// <summary>After something else that he has seen, claimed or bought. Who flies on by then has other plans.</summary>
    private const double SecondsToSettle = 6;

    /// <summary>After a mission. Who doesn't want its reward learns without.</summary>
    private const double SecondsToClaim = 15;

    private readonly ITutorialReason[] _reasons = [.. reasons];
    private readonly HashSet<TutorialTypeEnum> _ofButtons =
        [.. settings.Tutorials.Where(static lesson => lesson.Value.TeachesButton).Select(static lesson => lesson.Key)];
    private readonly HashSet<TutorialTypeEnum> _spoken =
        [.. settings.Tutorials.Where(static lesson => lesson.Value.OnlySpeaks).Select(static lesson => lesson.Key)];
    private readonly List<TutorialTypeEnum> _found = [];
    private readonly Dictionary<TutorialTypeEnum, double> _restingUntil = [];
    private TutorialTypeEnum _due;
    private double _dueSince;
    private double _busyAt = double.NegativeInfinity;
    private double _claimsUntil;

    /// <summary>The last one that he has left, if a reward waited for him then.</summary>
    private TutorialTypeEnum _leftForReward;

    private bool HasPeace =>
        !player.IsAtSomething && player.SecondsAtRest >= SecondsToPause && time.Elapsed - _busyAt >= SecondsToSettle && !IsInHurry;

    /// <summary>What he has bought or borrowed for a few minutes would run out meanwhile.</summary>
    private bool IsInHurry =>
        timers.TimeDataList.Any(static timer => timer.CompletedActionType is CompletedActionTypeEnum.Boost or CompletedActionTypeEnum.EquipmentItem);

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
        if (!player.IsFree) _busyAt = time.Elapsed;
        var due = player.IsFree ? FindDue() : TutorialTypeEnum.None;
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

    private bool CanBegin(TutorialTypeEnum lesson) =>
        lesson != TutorialTypeEnum.None && !tutorials.IsTutorialDone(lesson) && _restingUntil.GetValueOrDefault(lesson) <= time.Elapsed
        && (_spoken.Contains(lesson) || MayShow(lesson)) && readiness.IsReady(lesson);

    private bool MayShow(TutorialTypeEnum lesson) =>
        !player.IsFlying && time.Elapsed >= _claimsUntil && (HasPeace || !_ofButtons.Contains(lesson));

    /// <summary>Who has left a lesson for a reward comes back to it at once.</summary>
    private void OnClaim()
    {
        _claimsUntil = 0;
        _restingUntil.Remove(_leftForReward);
    }

    private void OnStop(StopTutorialSignal signal)
    {
        if (signal.Rest <= 0) return;
        _restingUntil[tutorials.CurrentTutorial] = time.Elapsed + signal.Rest;
        _leftForReward = quests.IsRewardWaiting() ? tutorials.CurrentTutorial : TutorialTypeEnum.None;
    }
}
