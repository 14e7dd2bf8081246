using System.Diagnostics.CodeAnalysis;

namespace Quenvell.Game;

/// <summary>Knows which owners have a boost that makes their timers run faster, and which booster works for the whole game.</summary>
public sealed class BoostTimeController(SaveManager saveManager, TimeProvider clock)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.BoostTimeController)
{
    private const string GlobalUID = "Global";

    [SaveField] private List<BoostTimeData> _boostTimeDataList = [];
    [SaveField] private BoostTimeData _globalBoostTimeData = new() { ParentUID = GlobalUID };

    public BoostTimeData GlobalBoostTimeData => _globalBoostTimeData;

    public void InitializeSave()
    {
        LoadFields();
        foreach (var boost in _boostTimeDataList.Append(_globalBoostTimeData))
        {
            if (boost.StartTimeBoost == 0 || boost.EndTimeBoost == 0) Reset(boost);
        }
    }

    /// <summary>Starts the boost of an owner. An earlier one is replaced.</summary>
    public BoostTimeData RegisterBoostTime(BoostTimeSignal signal)
    {
        if (!TryGetBoostTimeDataByUid(signal.ParentUID, out var boost))
        {
            boost = new BoostTimeData { ParentUID = signal.ParentUID };
            _boostTimeDataList.Add(boost);
        }

        Start(boost, signal.Duration, signal.Value);
        return boost;
    }

    public void RegisterGlobalBoost(string uid, double duration) => Start(_globalBoostTimeData, duration, GlobalBoosters.Factors.GetValueOrDefault(uid, 1));

    /// <summary>Called when the timer of a boost has ended or was cancelled.</summary>
    public void EndBoost(string uid, CompletedActionTypeEnum kind)
    {
        BoostTimeData? boost = null;
        if (kind == CompletedActionTypeEnum.Boost) boost = _globalBoostTimeData;
        else if (kind == CompletedActionTypeEnum.BoostTime) TryGetBoostTimeDataByUid(uid, out boost);
        if (boost is null) return;
        boost.IsActive = false;
        boost.EndTimeBoost = Math.Min(boost.EndTimeBoost, clock.UnixSeconds());
        SaveFields(forceImmediateWrite: false);
    }

    public bool TryGetBoostTimeDataByUid(string? uid, [NotNullWhen(true)] out BoostTimeData? boost)
    {
        boost = _boostTimeDataList.Find(data => data.ParentUID == uid);
        return boost is not null;
    }

    /// <summary>Shortens a new timer if its owner has a boost.</summary>
    public void RecalculateNewTimeData(TimeData timer)
    {
        if (TryGetBoostTimeDataByUid(timer.ParentGUID, out var boost)) RecalculateTimeData(boost, timer);
    }

    /// <summary>The timer runs faster during the boost, and normally afterwards. At least a second of it always remains.</summary>
    public void RecalculateTimeData(BoostTimeData boost, TimeData timer)
    {
        var now = clock.UnixSeconds();
        var left = timer.TimestampEnd - now;
        // A boost that begins in the future is over, since the system clock must have been set back.
        var boosted = boost.StartTimeBoost > now ? 0 : Math.Max(0, boost.EndTimeBoost - now);
        var shortened = Math.Max(left / boost.BoostValue, left - boosted + boosted / boost.BoostValue);
        timer.TimestampEnd = now + Math.Max(1, shortened);
        timer.IsModified = true;
    }

    private void Start(BoostTimeData boost, double duration, double value)
    {
        boost.StartTimeBoost = clock.UnixSeconds();
        boost.EndTimeBoost = boost.StartTimeBoost + duration;
        boost.BoostValue = value;
        boost.IsActive = true;
        SaveFields(forceImmediateWrite: false);
    }

    private void Reset(BoostTimeData boost)
    {
        boost.StartTimeBoost = boost.EndTimeBoost = clock.UnixSeconds();
        boost.BoostValue = 1;
        boost.IsActive = false;
    }
}
