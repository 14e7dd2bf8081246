namespace Quenvell.Game;

/// <summary>Sells the remnants that a star's core can become. Each further remnant of a type costs more.</summary>
public sealed class SupernovaRemnants(
    StarMediator stars, BlackHoleMediator blackHoles, StarburstRegionMediator regions, StructureManager structures, SpaceMediator space,
    ResourcesMediator wallet, TutorialManager tutorials, SignalBus signalBus)
{
    private const int TachyonCost = 10;

    /// <summary>The star in the middle of a region can only become a black hole, and no other star can.</summary>
    public bool IsOffered(string star, StructureTypeEnum remnant) => regions.GetDataFromSave(star) is null != (remnant == StructureTypeEnum.BlackHole);

    /// <summary>Returns how many remnants of this type the player has.</summary>
    private int Count(StructureTypeEnum remnant) => stars.GetDataFromSave().Count(star => star.SupernovaRemnantType == remnant);

    public Dictionary<ResourceTypeEnum, int> GetPrice(StructureTypeEnum remnant)
    {
        var factor = 1 + (remnant == StructureTypeEnum.BlackHole ? blackHoles.GetDataFromSave().Count : Count(remnant));
        return structures.GetStructureResources(remnant).ToDictionary(static cost => cost.Key, cost => cost.Value * factor);
    }

    /// <summary>The first stars leave nothing but their core, except the one that becomes the black hole of its region.</summary>
    public bool LeavesOnlyCore(StarData star) => star.StarType == StructureTypeEnum.StarPopulationIII && regions.GetDataFromSave(star.StarUID) is null;

    /// <summary>Price in tachyons. While a lesson is running, the black hole is free for everybody, and the others for those who could pay.</summary>
    public int GetPremiumPrice(StructureTypeEnum remnant) =>
        tutorials.IsTutorialStarted && (remnant == StructureTypeEnum.BlackHole || CanPayTachyons) ? 0 : TachyonCost;

    /// <summary>Returns false if the remnant isn't available or the player can't pay.</summary>
    public bool TryBuild(string uid, StructureTypeEnum remnant, bool isPremium)
    {
        if (stars.GetDataFromSave(uid) is not { CurrentStarState: StarStateEnum.StarCore } star || uid != space.GetCurrentSolarSystem()
            || !IsOffered(uid, remnant))
        {
            return false;
        }

        if (!(isPremium ? TryPayPremium(remnant) : wallet.TryPay(GetPrice(remnant)))) return false;
        signalBus.Fire(new StarStateChangePrepareSignal { StarState = StarStateEnum.SupernovaRemnant, SupernovaRemnantType = remnant });
        signalBus.Fire(new StructureCreationSignal
        {
            UID = uid,
            ParentUID = star.ParentUID,
            StructureGroupType = StructureGroupTypeEnum.SuperNovaRemnant,
            StructureType = remnant,
            IsBuilt = true,
            WorldPosition = star.StarPosition,
        });
        if (remnant != StructureTypeEnum.BlackHole)
        {
            signalBus.Fire<BlackHoleProgressSignal>();
            signalBus.Fire(new CreateFirstPlanetSlotSignal { ParentUID = uid });
        }

        signalBus.Fire<CloseAllWindowsSignal>();
        return true;
    }

    private bool CanPayTachyons => wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, TachyonCost);

    private bool TryPayPremium(StructureTypeEnum remnant) =>
        GetPremiumPrice(remnant) is var price && (price == 0 || wallet.TryPay(ResourceTypeEnum.Tachyon, price));
}
