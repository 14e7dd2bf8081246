namespace Quenvell.Game;

/// <summary>Sells the growth of the current black hole once enough stars have ended around it. After the last step, its region begins to produce.</summary>
public sealed class BlackHoleUpgrades(
    BlackHoleMediator blackHoles, StarMediator stars, BlackHoleUpgradeSO upgrades, StarburstRegionMediator regions, RegionYields yields,
    GalaxySectorController sector, QuestMediator quests, ResourcesMediator wallet, SignalBus signalBus)
{
    /// <summary>The mission after which the first black hole can grow.</summary>
    private const MissionIDTypeEnum Opening = MissionIDTypeEnum.Quest009Mission01;

    /// <summary>Number of stars that must end before each step: half of the star sites around the first black hole, for all black holes.</summary>
    public int StarsNeeded => sector.GetAreas(GalaxySectorData.FirstUID)[0].SolarSystemSpawnPoints.Count / 2;

    /// <summary>Only the first black hole grows in two steps.</summary>
    public bool IsTwoStep(BlackHoleData blackHole) => AreaOf(blackHole) is { IsTwoStepBlackHoleUpgrade: true };

    public bool AreAllGrown => blackHoles.GetDataFromSave() is { Count: > 0 } all && all.TrueForAll(IsGrown);

    public bool IsGrown(BlackHoleData blackHole) => blackHole.BlackHoleState >= LastStateOf(blackHole);

    /// <summary>Whether the region begins to produce after the next step.</summary>
    public bool IsLastStep(BlackHoleData blackHole) => blackHole.BlackHoleState + 1 == LastStateOf(blackHole);

    public bool HasEnoughStars(BlackHoleData blackHole) => !IsGrown(blackHole) && !IsLocked(blackHole) && blackHole.Progress >= StarsNeeded;

    /// <summary>Says what must happen before the player can pay for the growth. All windows and labels use this text, so that they count the same.</summary>
    public string TellNeed(BlackHoleData blackHole) => IsGrown(blackHole) ? "The black hole is fully grown"
        : blackHole.Progress < StarsNeeded ? $"{blackHole.Progress} of {StarsNeeded} stars burned out{TellLit(blackHole)}"
        : IsLocked(blackHole) ? $"The black hole grows after \"{quests.GetMissionTitle(Opening)}\""
        : "Enough stars burned out around the black hole";

    public static string NameOf(BlackHoleStateEnum state) => state switch
    {
        BlackHoleStateEnum.SupermassiveBlackHole => "Supermassive black hole",
        BlackHoleStateEnum.CentralBlackHole => "Central black hole",
        _ => "Black hole",
    };

    /// <summary>Says what the player gains when the black hole grows, besides the reward.</summary>
    public string TellGain(BlackHoleData blackHole)
    {
        if (!IsGrown(blackHole) && !IsLastStep(blackHole)) return $"When it grows, {StarsNeeded} new star sites open around it";
        if (regions.GetDataFromSave(blackHole.UID) is not { StructureType: not StructureTypeEnum.None } region) return "";
        var (now, then) = (yields.CountQuarksPerDay(), ResourceTexts.Tell(ResourceTypeEnum.Quark, yields.CountQuarksPerDay(region)));
        return IsGrown(blackHole) ? $"All your regions make {then} a day"
            : now > 0 ? $"When it grows, your regions make {then} a day instead of {NumberUtils.ToShortScale(now)}"
            : $"When it grows, its region makes {then} a day";
    }

    /// <summary>Says what the black hole needs to grow, and what the player gains by it.</summary>
    public string TellNext(BlackHoleData blackHole)
    {
        if (!HasEnoughStars(blackHole)) return $"{TellNeed(blackHole)}.";
        var price = GetPrice(blackHole).Where(cost => wallet.ReturnResourceValue(cost.Key) < cost.Value);
        List<string> missing = [.. price.Select(static cost => ResourceTexts.NameOf(cost.Key, cost.Value))];
        var outcome = IsLastStep(blackHole) ? "a starburst region begins" : "new star sites open";
        return missing.Count == 0 ? $"Let it grow, and {outcome}." : $"More {StringUtils.ToEnumeration(missing, missing.Count)}, and {outcome}.";
    }

    /// <summary>Whether enough stars have ended and the player can pay.</summary>
    public bool CanGrow(BlackHoleData blackHole) => HasEnoughStars(blackHole) && wallet.CheckIfPlayerHasRequiredResources(GetPrice(blackHole));

    public Dictionary<ResourceTypeEnum, double> GetPrice(BlackHoleData blackHole) =>
        new(blackHole.BlackHoleState == BlackHoleStateEnum.BlackHole ? upgrades.ResourcesFirstBlackHole : upgrades.ResourcesSecondBlackHole);

    /// <param name="before">State of the black hole before it grows.</param>
    public Dictionary<ResourceTypeEnum, double> GetReward(BlackHoleStateEnum before) =>
        new(before == BlackHoleStateEnum.BlackHole ? upgrades.ResourcesRewardFirstBlackHole : upgrades.ResourcesRewardSecondBlackHole);

    public void Upgrade()
    {
        if (blackHoles.GetCurrentBlackHole() is not { } blackHole || !HasEnoughStars(blackHole)) return;
        var reward = CollectionUtils.ToWholeAmounts(GetReward(blackHole.BlackHoleState));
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

    /// <summary>Whether the player must first complete the quest that leads to the growth.</summary>
    private bool IsLocked(BlackHoleData blackHole) => blackHole.BlackHoleState == BlackHoleStateEnum.BlackHole && IsTwoStep(blackHole)
        && !quests.IsClaimed(Opening);

    /// <summary>Counts the other stars that the player has lit. They still burn, or their core waits.</summary>
    private string TellLit(BlackHoleData blackHole) =>
        stars.CountAround(blackHole) - blackHole.Progress is > 0 and var others ? $", {others} more on their way" : " around the black hole";

    private BlackHoleStateEnum LastStateOf(BlackHoleData blackHole) => AreaOf(blackHole)?.LastBlackHoleState ?? BlackHoleStateEnum.SupermassiveBlackHole;

    private GalaxySectorElementSO? AreaOf(BlackHoleData blackHole) =>
        regions.GetDataFromSave(blackHole.UID) is { } region ? sector.GetAreas(region.ParentUID).ElementAtOrDefault(region.Area) : null;
}
