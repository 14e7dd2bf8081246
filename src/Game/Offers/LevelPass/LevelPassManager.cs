namespace Quenvell.Game;

/// <summary>Keeps the state of the level pass. Each level-up makes rewards ready, and each reward is paid once.</summary>
public sealed class LevelPassManager(SaveManager saveManager, LevelPassSO levelPass, ExperienceManager experience, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.LevelPass, SaveKeysEnum.LevelPassManager), IInitializable
{
    [SaveField] private List<LevelPassData> _levelPassDataList = [];

    public IReadOnlyList<LevelPassData> LevelPassDataList => _levelPassDataList;

    public bool IsAnyReady => _levelPassDataList.Exists(static level => level.IsReady(isPremium: false) || level.IsReady(isPremium: true));

    public void Initialize()
    {
        LoadFields();
        for (var level = 1; level <= levelPass.LevelPassSOElement.Count; level++)
        {
            if (!_levelPassDataList.Exists(known => known.Level == level)) _levelPassDataList.Insert(level - 1, new LevelPassData { Level = level });
        }

        // At the highest level there is no further level-up that could make new levels of the pass ready.
        if (experience.IsMaxLevel) MakeReady();
        signalBus.Subscribe<LevelUpSignal>(MakeReady, lifetime);
        signalBus.Subscribe<ClaimLevelPassSignal>(OnClaim, lifetime);
    }

    public LevelPassRewardSO? GetReward(int level, bool isPremium)
    {
        var pay = levelPass.LevelPassSOElement.GetValueOrDefault(level);
        return isPremium ? pay?.PremiumLevelPass : pay?.BasicLevelPass;
    }

    private void MakeReady()
    {
        foreach (var level in _levelPassDataList)
        {
            if (level.Level <= experience.CurrentPlayerLevel) level.BasicRewardReadyToClaim = level.PremiumRewardReadyToClaim = true;
        }

        SaveFields(forceImmediateWrite: true);
    }

    private void OnClaim(ClaimLevelPassSignal signal)
    {
        if (GetReward(signal.Level, signal.Premium) is not { LevelPassRewardType: LevelPassRewardTypeEnum.ResourceTypeEnum } reward) return;
        if (_levelPassDataList.Find(level => level.Level == signal.Level) is not { } data || !Take(data, signal.Premium)) return;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new BonusResourcesSignal { Resources = new Dictionary<ResourceTypeEnum, double> { [reward.ResourceTypeReward] = reward.RewardValue } });
    }

    /// <summary>Returns false if the reward is not ready or already claimed.</summary>
    private static bool Take(LevelPassData level, bool isPremium)
    {
        if (!level.IsReady(isPremium)) return false;
        if (isPremium) level.PremiumRewardClaimed = true;
        else level.BasicRewardClaimed = true;
        return true;
    }
}
