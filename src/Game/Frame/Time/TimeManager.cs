using System.Diagnostics.CodeAnalysis;

namespace Quenvell.Game;

/// <summary>
/// Runs all timers of the game by real time. Timers that ended while the game was closed or paused are reported in the first tick that isn't paused.
/// </summary>
public sealed class TimeManager(
    SaveManager saveManager, BoostTimeController boostTimeController, SignalBus signalBus, Lifetime lifetime, GameTime gameTime, TimeProvider clock,
    ILogger<TimeManager> logger)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.TimeManager), IInitializable, ITickable
{
    private const double NoTimer = -1;
    private const float SecondsBetweenTimeReports = 10;

    private readonly List<TimeData> _expired = [];
    [SaveField] private List<TimeData> _timeDataList = [];
    [SaveField] private double _lastTimePlayerActivity;
    private RunningTimers _running = new([]);
    private float _gameTime;

    /// <summary>The running timers, in the order of their registration.</summary>
    public IReadOnlyList<TimeData> TimeDataList => _timeDataList;

    /// <summary>Unix time in seconds of the last recorded activity, or 0 before the first.</summary>
    public double LastTimePlayerActivity => _lastTimePlayerActivity;

    /// <summary>Unix time in seconds when the player last left, or the time of the first start.</summary>
    public double LastApplicationQuitTime { get; private set; }

    public double GetDateTimeNowInSeconds => clock.UnixSeconds();

    public BoostTimeData GetGlobalBoostTimeValue => boostTimeController.GlobalBoostTimeData;

    public void Initialize()
    {
        LoadFields();
        _running = new RunningTimers(_timeDataList);
        LastApplicationQuitTime = _lastTimePlayerActivity > 0 ? _lastTimePlayerActivity : GetDateTimeNowInSeconds;
        boostTimeController.InitializeSave();
        signalBus.Subscribe<RegisterTimeSignal>(OnRegister, lifetime);
        signalBus.Subscribe<RemoveTimeSignal>(OnRemove, lifetime);
        signalBus.Subscribe<StopTimeSignal>(OnStop, lifetime);
        signalBus.Subscribe<SpeedUpTimeSignal>(OnSpeedUp, lifetime);
        signalBus.Subscribe<BoostTimeSignal>(OnBoost, lifetime);
        signalBus.Subscribe<ModifyTimeSignal>(OnModify, lifetime);
    }

    public void Tick()
    {
        if (gameTime.IsPaused) return;
        CompleteExpired();
        ReportPlayedTime();
    }

    /// <summary>Records that the player is active now. Time away is measured from the last record.</summary>
    public void SetLastTimePlayerActivity(bool force)
    {
        _lastTimePlayerActivity = GetDateTimeNowInSeconds;
        SaveFields(force);
    }

    /// <summary>Records when the player left. This is saved at once, since the game may not continue.</summary>
    public void SetPlayerLeft(DateTimeOffset since)
    {
        LastApplicationQuitTime = _lastTimePlayerActivity = since.ToUnixTimeSeconds();
        SaveFields(forceImmediateWrite: true);
    }

    public TimeData? GetTimeDataByGUID(string guid) => _running.Find(guid);

    public TimeData? GetTimeDataByGUIDAndCompletedActionType(string guid, CompletedActionTypeEnum kind) => _running.Find(guid, kind);

    public bool HasTimer(string guid, CompletedActionTypeEnum kind) => GetTimeDataByGUIDAndCompletedActionType(guid, kind) is not null;

    /// <summary>Seconds since the timer started, or -1 if there is no such timer.</summary>
    public double RequestCurrentDuration(string guid, CompletedActionTypeEnum kind) =>
        GetTimeDataByGUIDAndCompletedActionType(guid, kind) is { } timer ? GetDateTimeNowInSeconds - StartOf(timer) : NoTimer;

    /// <summary>Unix time in seconds, or -1 if there is no such timer.</summary>
    public double RequestTimestampEnd(string guid, CompletedActionTypeEnum kind) =>
        GetTimeDataByGUIDAndCompletedActionType(guid, kind) is { } timer ? StartOf(timer) + timer.TimestampEnd - timer.TimestampStart : NoTimer;

    /// <summary>Seconds until the timer ends, or 0 if there is no such timer.</summary>
    public double SecondsLeft(string guid, CompletedActionTypeEnum kind) => Math.Max(0, RequestTimestampEnd(guid, kind) - GetDateTimeNowInSeconds);

    /// <summary>Elapsed share of the timer, or -1 if there is no such timer.</summary>
    public double RequestCurrentDurationRatio(string guid, CompletedActionTypeEnum kind) =>
        GetTimeDataByGUIDAndCompletedActionType(guid, kind) is { } timer
            ? (GetDateTimeNowInSeconds - StartOf(timer)) / (timer.TimestampEnd - timer.TimestampStart)
            : NoTimer;

    /// <summary>
    /// When the cycle began that runs now, if each began as soon as the one before had ended. An absence then changes nothing about when the next one ends.
    /// </summary>
    /// <param name="latest">When an earlier cycle ended, in Unix seconds. Null if there was none.</param>
    /// <param name="seconds">The length of a cycle.</param>
    public double? StartOfCurrentCycle(double? latest, double seconds) =>
        latest is { } ended && seconds > 0 ? GetDateTimeNowInSeconds - Math.Max(0, GetDateTimeNowInSeconds - ended) % seconds : null;

    public bool TryGetBoostTimeDataByUid(string uid, [NotNullWhen(true)] out BoostTimeData? boost) =>
        boostTimeController.TryGetBoostTimeDataByUid(uid, out boost);

    /// <summary>A stopped timer counts as if it started now, so its whole duration remains.</summary>
    private double StartOf(TimeData timer) => timer.IsStopped ? GetDateTimeNowInSeconds : timer.TimestampStart;

    private void CompleteExpired()
    {
        var now = GetDateTimeNowInSeconds;
        foreach (var timer in _timeDataList)
        {
            // A start in the future means that the system clock was set back. Restart the timer, since it could otherwise take years.
            if (timer.TimestampStart > now)
            {
                BeginAnew(timer);
                SaveFields(forceImmediateWrite: false);
            }

            if (!timer.IsStopped && timer.TimestampEnd < now) _expired.Add(timer);
        }

        // A subscriber may register another timer that has already ended. It is added to this list during the loop.
        for (var i = 0; i < _expired.Count; i++)
        {
            // A subscriber may have stopped, boosted or removed this timer in the meantime.
            var timer = _expired[i];
            if (!timer.IsStopped && timer.TimestampEnd < now && _running.Contains(timer))
                Complete(timer.GUID, timer.ParentGUID, timer.CompletedActionType, timer.TimestampEnd);
        }

        _expired.Clear();
    }

    private void ReportPlayedTime()
    {
        if (_gameTime <= SecondsBetweenTimeReports)
        {
            _gameTime += gameTime.Delta;
            return;
        }

        signalBus.Fire(new TimeSpendDailyTaskSignal { Value = _gameTime });
        _gameTime = 0;
    }

    // The timer is removed before the signal, so that subscribers can register a new one with the same name.
    private void Complete(string guid, string? parentGuid, CompletedActionTypeEnum kind, double ended)
    {
        _running.Remove(guid, kind);
        SaveFields(forceImmediateWrite: false);
        boostTimeController.EndBoost(guid, kind);
        signalBus.Fire(new UpdateTimeSignal { GUID = guid, ParentUID = parentGuid, Id = kind, Ended = ended });
    }

    private void BeginAnew(TimeData timer)
    {
        var now = GetDateTimeNowInSeconds;
        (timer.TimestampStart, timer.TimestampEnd) = (now, now + timer.TimestampEnd - timer.TimestampStart);
    }

    private void OnRegister(RegisterTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.Boost) boostTimeController.RegisterGlobalBoost(signal.UID, signal.Duration);
        var now = GetDateTimeNowInSeconds;
        var start = Math.Min(signal.Since ?? now, now);
        var timer = new TimeData
        {
            GUID = signal.UID,
            ParentGUID = signal.ParentUID,
            CompletedActionType = signal.Id,
            TimestampStart = start,
            TimestampEnd = start + signal.Duration,
        };
        boostTimeController.RecalculateNewTimeData(timer);
        _running.Add(timer);
        if (signal.Since is not null) _expired.Add(timer);
        SaveFields(forceImmediateWrite: false);
    }

    private void OnRemove(RemoveTimeSignal signal)
    {
        _running.Remove(signal.GUID, signal.CompletedActionTypeID);
        boostTimeController.EndBoost(signal.GUID, signal.CompletedActionTypeID);
        SaveFields(forceImmediateWrite: true);
    }

    private void OnStop(StopTimeSignal signal)
    {
        if (GetTimeDataByGUID(signal.Guid) is not { } timer) return;
        timer.IsStopped = signal.IsStopped;
        if (signal.ResetTimestampEnd) BeginAnew(timer);
        SaveFields(forceImmediateWrite: true);
    }

    // The action is completed even if the timer no longer exists, since the player has paid for it.
    private void OnSpeedUp(SpeedUpTimeSignal signal) => Complete(signal.Guid, null, signal.Id, GetDateTimeNowInSeconds);

    private void OnBoost(BoostTimeSignal signal)
    {
        var boost = boostTimeController.RegisterBoostTime(signal);
        foreach (var timer in _timeDataList.Where(timer => timer.ParentGUID == boost.ParentUID).ToArray())
        {
            boostTimeController.RecalculateTimeData(boost, timer);
            _running.Remove(timer.GUID, timer.CompletedActionType);
            _running.Add(timer);
        }

        signalBus.Fire(new RegisterTimeSignal { UID = signal.ParentUID, Id = CompletedActionTypeEnum.BoostTime, Duration = signal.Duration });
        SaveFields(forceImmediateWrite: true);
    }

    private void OnModify(ModifyTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.None) return;
        foreach (var timer in _timeDataList.Where(timer => timer.GUID == signal.GUID))
        {
            logger.LogInformation(
                "{Kind} {Timer}: current duration {Duration}, end - start: {Span}, end: {End}", timer.CompletedActionType, timer.GUID,
                RequestCurrentDuration(timer.GUID, timer.CompletedActionType), timer.TimestampEnd - timer.TimestampStart,
                DateTimeOffset.FromUnixTimeSeconds((long)timer.TimestampEnd));
        }
    }
}
