namespace Quenvell.Game;

/// <summary>
/// A gift for each day that the player comes, seven in a row; who misses a day begins anew. The day changes at midnight where he is,
/// whether the game runs or not. A clock that is set back brings no gift again.
/// </summary>
public sealed class DailyRewardsManager(
    SaveManager saveManager, FirebaseManager firebaseManager, EconomyMediator economyMediator, SignalBus signalBus, GameTime time, TimeProvider clock)
    : SavableObject(saveManager, SaveFileEnum.DailyRewards, SaveKeysEnum.DailyRewardsManager), IPromises, IInitializable, ITickable
{
    private const int DayReset = 7;

    [SaveField] private int _currentPlayerDayReward = 1;
    [SaveField] private bool _isRewardClaimed;
    [SaveField] private DateTime _lastLoginClaimDate;
    [SaveField] private DateTime _behindClaimSince;

    /// <summary>The day that the game counts now. A video that runs over midnight still belongs to the day before.</summary>
    private DateTime _day;

    /// <summary>From 1 to 7.</summary>
    public int GetCurrentDailyRewardDay => _currentPlayerDayReward;

    public bool IsRewardClaimed => _isRewardClaimed;

    /// <summary>Seconds.</summary>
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
        if (today == _day || time.Scale == 0) return;
        _day = today;
        DoubtClaim(today);
        var daysSinceClaim = (today - _lastLoginClaimDate.Date).Days;
        if (daysSinceClaim > 1) BeginDay(1);
        else if (daysSinceClaim == 1 && _isRewardClaimed) SkipDay();
    }

    /// <summary>One gift for each day, and several on the last one. The first grows with the player's level.</summary>
    public Dictionary<ResourceTypeEnum, double> GetRewards(int day)
    {
        var rewards = firebaseManager.GetJsonObject<Dictionary<ResourceTypeEnum, double>>(
            $"{(DailyRewardDaysEnum)day}", static read => read.Count > 0 && FirebaseManager.AreSound(read)) ?? [];
        return rewards.Take(day == DayReset ? rewards.Count : 1).ToDictionary(
            static reward => reward.Key, reward => day == 1 ? economyMediator.ScaleReward(reward.Value, MathUtils.CeilToNearest100) : reward.Value);
    }

    /// <summary>The next gift, for who has taken today's. After the great one of the last day a new row begins too small to come back for.</summary>
    public IEnumerable<Promise> FindPromises()
    {
        var day = DayAfter(_currentPlayerDayReward);
        return _isRewardClaimed && day > 1 && GetRewards(day) is { Count: > 0 } rewards ? [Announce(day, rewards.Last().Key)] : [];
    }

    /// <summary>"3 Skipits" or "10 Tachyons and more": the last of them is the greatest.</summary>
    public string TellRewards(int day) => GetRewards(day) is { Count: > 0 } rewards
        ? $"{ResourceTexts.Tell(rewards.Last().Key, rewards.Last().Value)}{(rewards.Count > 1 ? " and more" : "")}"
        : "";

    /// <summary>Pays the gift of this day, if that has not been done.</summary>
    /// <param name="times">2 after a video.</param>
    public void ClaimDailyRewards(int times)
    {
        if (_isRewardClaimed) return;
        (_isRewardClaimed, _lastLoginClaimDate) = (true, _day);
        var rewards = CollectionUtils.MultiplyDictionaryValues(GetRewards(_currentPlayerDayReward), times);
        signalBus.Fire(new BonusResourcesSignal { Resources = rewards });
        SaveFields(forceImmediateWrite: true);
    }

    /// <summary>Brings the next gift at once, for a developer.</summary>
    internal void SkipDay() => BeginDay(DayAfter(_currentPlayerDayReward));

    private static int DayAfter(int day) => day % DayReset + 1;

    private Promise Announce(int day, ResourceTypeEnum greatest) =>
        new(PromiseKindEnum.Gift, TellRewards(day), $"Your reward for day {day}", GetTimeLeftToNextReward) { Resource = greatest };

    /// <summary>
    /// A claim that lies ahead was made, or is looked at, with a wrong clock. If the next day comes and it still lies ahead, it was made with
    /// one: then it counts for the day before, so that a clock that once ran ahead costs no gift.
    /// </summary>
    private void DoubtClaim(DateTime today)
    {
        if (_lastLoginClaimDate.Date <= today) _behindClaimSince = default;
        else if (_behindClaimSince == default || _behindClaimSince.Date >= today) _behindClaimSince = today;
        else (_lastLoginClaimDate, _behindClaimSince) = (_behindClaimSince, default);
        SaveFields(forceImmediateWrite: false);
    }

    private void BeginDay(int day)
    {
        (_currentPlayerDayReward, _isRewardClaimed) = (day, false);
        SaveFields(forceImmediateWrite: false);
    }
}
