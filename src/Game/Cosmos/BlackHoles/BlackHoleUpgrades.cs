namespace Quenvell.Game;

/// <summary>Sells the growth of the current black hole once enough stars have ended around it. After the last step, its region begins to produce.</summary>
public sealed class BlackHoleUpgrades(
    BlackHoleMediator blackHoles, BlackHoleUpgradeSO upgrades, StarburstRegionMediator regions, GalaxySectorController sector, QuestMediator quests,
    ResourcesMediator wallet, SignalBus signalBus)
{
    /// <summary>The mission after which the first black hole can grow.</summary>
    private const MissionIDTypeEnum Opening = MissionIDTypeEnum.Quest009Mission01;

    /// <summary>Number of stars that must end before each step: half of the star sites around the first black hole, for all black holes.</summary>
    public int StarsNeeded => sector.GetAreas(GalaxySectorData.FirstUID)[0].SolarSystemSpawnPoints.Count / 2;

    public bool IsGrown(BlackHoleData blackHole) => blackHole.BlackHoleState >= LastStateOf(blackHole);

    /// <summary>Whether the player must first complete the quest that leads to the growth.</summary>
    public bool IsLocked(BlackHoleData blackHole) => blackHole.BlackHoleState == BlackHoleStateEnum.BlackHole && IsTwoStep(blackHole)
        && !quests.IsClaimed(Opening);

    public bool HasEnoughStars(BlackHoleData blackHole) => !IsGrown(blackHole) && !IsLocked(blackHole) && blackHole.Progress >= StarsNeeded;

    /// <summary>Whether enough stars have ended and the player can pay.</summary>
    public bool CanGrow(BlackHoleData blackHole) => HasEnoughStars(blackHole) && wallet.CheckIfPlayerHasRequiredResources(GetPrice(blackHole));

    public Dictionary<ResourceTypeEnum, double> GetPrice(BlackHoleData blackHole) =>
        blackHole.BlackHoleState == BlackHoleStateEnum.BlackHole ? upgrades.ResourcesFirstBlackHole : upgrades.ResourcesSecondBlackHole;

    /// <summary>Returns what the player gets for the next step, besides what it opens.</summary>
    public Dictionary<ResourceTypeEnum, double> GetReward(BlackHoleData blackHole) =>
        blackHole.BlackHoleState == BlackHoleStateEnum.BlackHole ? upgrades.ResourcesRewardFirstBlackHole : [];

    public void Upgrade()
    {
        if (blackHoles.GetCurrentBlackHole() is not { } blackHole || !HasEnoughStars(blackHole)) return;
        var reward = CollectionUtils.ToWholeAmounts(GetReward(blackHole));
        if (!wallet.TryPay(GetPrice(blackHole))) return;
        signalBus.Fire(ResourcesSignal.Add(reward));
        signalBus.Fire<CloseAllWindowsSignal>();
        Grow(blackHole);
    }

    /// <summary>Makes the black hole grow by one step without payment. After the last step, its region begins to produce.</summary>
    internal void Grow(BlackHoleData blackHole)
    {
        signalBus.Fire(new UpgradeBlackHoleSignal { UID = blackHole.UID, State = blackHole.BlackHoleState, IsTwoStepUpgrade = IsTwoStep(blackHole) });
        if (IsGrown(blackHole)) signalBus.Fire(new CreateStarburstRegionSignal { UID = blackHole.UID });
    }

    /// <summary>Only the first black hole grows in two steps.</summary>
    private bool IsTwoStep(BlackHoleData blackHole) => AreaOf(blackHole) is { IsTwoStepBlackHoleUpgrade: true };

    private BlackHoleStateEnum LastStateOf(BlackHoleData blackHole) => AreaOf(blackHole)?.LastBlackHoleState ?? BlackHoleStateEnum.SupermassiveBlackHole;

    private GalaxySectorElementSO? AreaOf(BlackHoleData blackHole) =>
        regions.GetDataFromSave(blackHole.UID) is { } region ? sector.GetAreas(region.ParentUID).ElementAtOrDefault(region.Area) : null;
}
