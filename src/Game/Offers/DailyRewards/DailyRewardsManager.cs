namespace Quenvell.Game;

/// <summary>
/// Gives a reward for each day on which the player plays, in a series of seven days. The series starts again after a missed day. Days change at local midnight,
/// and setting the clock back brings no second reward.
/// </summary>
public sealed class DailyRewardsManager(
    SaveManager saveManager, FirebaseManager firebaseManager, EconomyMediator economy, SignalBus signalBus, GameTime time,
    TimeProvider clock)
    : SavableObject(saveManager, SaveFileEnum.DailyRewards, SaveKeysEnum.DailyRewardsManager), IInitializable, ITickable
{
    private const int DayReset = 7;

    [SaveField] private int _currentPlayerDayReward = 1;
    [SaveField] private bool _isRewardClaimed;
    [SaveField] private DateTime _lastLoginClaimDate;

    /// <summary>The current day of this class. It doesn't change during a video, so a video that runs past midnight still counts for the day before.</summary>
    private DateTime _day;

    /// <summary>Counted from 1 to 7.</summary>
    public int GetCurrentDailyRewardDay => _currentPlayerDayReward;

    public bool IsRewardClaimed => _isRewardClaimed;

    /// <summary>Seconds until midnight.</summary>
    public int GetTimeLeftToNextReward => clock.SecondsToMidnight();

    public void Initialize()
    {
        LoadFields();
        _currentPlayerDayReward = Math.Clamp(_currentPlayerDayReward, 1, DayReset);
        Tick();
    }

    public void Tick()
    {
        var today = clock.Today();
        if (today == _day || time.IsPaused) return;
        _day = today;
        var daysSinceClaim = (today - _lastLoginClaimDate.Date).Days;
        if (daysSinceClaim > 1) BeginDay(1);
        else if (daysSinceClaim == 1 && _isRewardClaimed) SkipDay();
    }

    /// <summary>Each day has one reward, and the last day has several. The reward of the first day grows with the player's level.</summary>
    public Dictionary<ResourceTypeEnum, double> GetRewards(int day)
    {
        var rewards = firebaseManager.GetJsonObject<Dictionary<ResourceTypeEnum, double>>(
            $"{(DailyRewardDaysEnum)day}", static read => read?.Count > 0 && FirebaseManager.AreSound(read)) ?? [];
        return rewards.Take(day == DayReset ? rewards.Count : 1).ToDictionary(
            static reward => reward.Key, reward => day == 1 ? economy.ScaleReward(reward.Value, MathUtils.CeilToNearest100) : reward.Value);
    }

    /// <summary>Pays today's reward, unless it is already claimed.</summary>
    /// <param name="times">2 after a video, otherwise 1.</param>
    public void ClaimDailyRewards(int times)
    {
        if (_isRewardClaimed) return;
        _isRewardClaimed = true;
        _lastLoginClaimDate = _day;
        var rewards = CollectionUtils.MultiplyDictionaryValues(GetRewards(_currentPlayerDayReward), times);
        signalBus.Fire(new BonusResourcesSignal { Resources = rewards });
        SaveFields(forceImmediateWrite: true);
    }

    /// <summary>Begins the next day of the series.</summary>
    internal void SkipDay() => BeginDay(_currentPlayerDayReward % DayReset + 1);

    private void BeginDay(int day)
    {
        _currentPlayerDayReward = day;
        _isRewardClaimed = false;
        SaveFields(forceImmediateWrite: false);
    }
}
