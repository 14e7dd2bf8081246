namespace Quenvell.Game;

/// <summary>
/// Sells the growth of the black hole that the player is at, once enough stars have ended around it. With its last step its region begins to produce.
/// </summary>
public sealed class BlackHoleUpgrades(
    BlackHoleMediator blackHoles, BlackHoleUpgradeSO upgrades, StarburstRegionMediator regions, GalaxySectorController sectors, QuestMediator quests,
    ResourcesMediator wallet, SignalBus signalBus)
{
    /// <summary>So many stars have to end for each step, everywhere: half of those around the first black hole.</summary>
    public int StarsNeeded => sectors.GetAreas(GalaxySectorData.FirstUID)[0].SolarSystemSpawnPoints.Count / 2;

    /// <summary>The first black hole grows twice, the others once.</summary>
    public bool IsTwoStep(BlackHoleData blackHole) => AreaOf(blackHole) is { IsTwoStepBlackHoleUpgrade: true };

    public bool AreAllGrown => blackHoles.GetDataFromSave() is { Count: > 0 } all && all.TrueForAll(IsGrown);

    public bool IsGrown(BlackHoleData blackHole) => blackHole.BlackHoleState >= LastStateOf(blackHole);

    /// <summary>After it the region produces.</summary>
    public bool IsLastStep(BlackHoleData blackHole) => blackHole.BlackHoleState + 1 == LastStateOf(blackHole);

    /// <summary>The story has not come to it yet.</summary>
    public bool IsLocked(BlackHoleData blackHole) => blackHole.BlackHoleState == BlackHoleStateEnum.BlackHole && IsTwoStep(blackHole)
        && !quests.IsClaimed(MissionIDTypeEnum.Quest009Mission01);

    public bool HasEnoughStars(BlackHoleData blackHole) => !IsGrown(blackHole) && !IsLocked(blackHole) && blackHole.Progress >= StarsNeeded;

    /// <summary>How many more stars have to end around it.</summary>
    public string TellNeed(BlackHoleData blackHole) => IsGrown(blackHole) ? "Its black hole is fully grown"
        : StarsNeeded - blackHole.Progress is > 0 and var left ? $"{left} more {(left == 1 ? "star" : "stars")}, and the black hole can grow"
        : "Enough stars for the black hole";

    /// <summary>What lets it grow next, and what comes of that.</summary>
    public string TellNext(BlackHoleData blackHole)
    {
        if (IsLocked(blackHole)) return "It grows when your quests come to it.";
        if (!HasEnoughStars(blackHole)) return $"{TellNeed(blackHole)}.";
        var price = GetPrice(blackHole).Where(cost => wallet.ReturnResourceValue(cost.Key) < cost.Value);
        List<string> missing = [.. price.Select(static cost => ResourceTexts.NameOf(cost.Key, cost.Value))];
        var outcome = IsLastStep(blackHole) ? "a starburst region begins" : "new star sites open";
        return missing.Count == 0 ? $"Let it grow, and {outcome}." : $"More {StringUtils.ToEnumeration(missing, missing.Count)}, and {outcome}.";
    }

    /// <summary>The player can pay for it too.</summary>
    public bool CanGrow(BlackHoleData blackHole) => HasEnoughStars(blackHole) && wallet.CheckIfPlayerHasRequiredResources(GetPrice(blackHole));

    public Dictionary<ResourceTypeEnum, double> GetPrice(BlackHoleData blackHole) =>
        blackHole.BlackHoleState == BlackHoleStateEnum.BlackHole ? upgrades.ResourcesFirstBlackHole : upgrades.ResourcesSecondBlackHole;

    public Dictionary<ResourceTypeEnum, double> GetReward(BlackHoleData blackHole) =>
        blackHole.BlackHoleState == BlackHoleStateEnum.BlackHole ? upgrades.ResourcesRewardFirstBlackHole : upgrades.ResourcesRewardSecondBlackHole;

    public void Upgrade()
    {
        if (blackHoles.GetCurrentBlackHole() is not { } blackHole || !HasEnoughStars(blackHole)) return;
        var reward = Whole(GetReward(blackHole));
        if (!wallet.TryPay(GetPrice(blackHole))) return;
        signalBus.Fire(ResourcesSignal.Add(reward));
        signalBus.Fire(new CloseAllWindowsSignal());
        Grow(blackHole);
    }

    /// <summary>A step, whatever it costs. After the last one its region begins.</summary>
    internal void Grow(BlackHoleData blackHole)
    {
        signalBus.Fire(new UpgradeBlackHoleSignal { UID = blackHole.UID, State = blackHole.BlackHoleState, IsTwoStepUpgrade = IsTwoStep(blackHole) });
        if (IsGrown(blackHole)) signalBus.Fire(new CreateStarburstRegionSignal { UID = blackHole.UID });
    }

    private BlackHoleStateEnum LastStateOf(BlackHoleData blackHole) => AreaOf(blackHole)?.LastBlackHoleState ?? BlackHoleStateEnum.SupermassiveBlackHole;

    private GalaxySectorElementSO? AreaOf(BlackHoleData blackHole) =>
        regions.GetDataFromSave(blackHole.UID) is { } region ? sectors.GetAreas(region.ParentUID).ElementAtOrDefault(region.Area) : null;

    private static Dictionary<ResourceTypeEnum, int> Whole(Dictionary<ResourceTypeEnum, double> amounts) =>
        amounts.ToDictionary(static amount => amount.Key, static amount => (int)amount.Value);
}
