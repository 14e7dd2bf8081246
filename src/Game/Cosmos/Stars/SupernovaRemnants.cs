namespace Quenvell.Game;

/// <summary>Sells what a star's core can become. Each further one of a kind costs more.</summary>
public sealed class SupernovaRemnants(
    StarMediator stars, BlackHoleMediator blackHoles, StarburstRegionMediator regions, StructureManager structures, SpaceMediator space,
    ResourcesMediator wallet, TutorialManager tutorials, SignalBus signalBus)
{
    private const int TachyonCost = 10;

    /// <summary>The star in the middle of a region becomes its black hole, the others become anything else.</summary>
    public bool IsOffered(string star, StructureTypeEnum remnant) => regions.GetDataFromSave(star) is null != (remnant == StructureTypeEnum.BlackHole);

    /// <summary>So many planets can circle it.</summary>
    public int GetOrbits(StructureTypeEnum remnant) => stars.GetSupernovaRemnantConfigurations()[remnant].OrbitCount;

    public Dictionary<ResourceTypeEnum, int> GetPrice(StructureTypeEnum remnant)
    {
        var built = remnant == StructureTypeEnum.BlackHole
            ? blackHoles.GetDataFromSave().Count
            : stars.GetDataFromSave().Count(star => star.SupernovaRemnantType == remnant);
        return structures.GetStructureResources(remnant).ToDictionary(static cost => cost.Key, cost => cost.Value * (1 + built));
    }

    /// <summary>What the player has to bring for it.</summary>
    public Dictionary<ResourceTypeEnum, int> GetNeeds(StructureTypeEnum remnant) => IsGift(remnant) ? [] : GetPrice(remnant);

    /// <summary>As the first stars do, except the one that becomes the black hole of its region.</summary>
    public bool LeavesOnlyCore(StarData star) => star.StarType == StructureTypeEnum.StarPopulationIII && regions.GetDataFromSave(star.StarUID) is null;

    /// <summary>Planets can circle what becomes of its core.</summary>
    public bool LeavesRoomForPlanets(StarData star) => !LeavesOnlyCore(star) && !IsOffered(star.StarUID, StructureTypeEnum.BlackHole);

    /// <summary>The player can gather something there, or pay for what the core can become.</summary>
    public bool CanTend(StarData core) =>
        core.PersistentParticlesToCollect.Count > 0 || LeavesOnlyCore(core)
        || stars.GetSupernovaRemnantConfigurations().Keys.Any(remnant =>
            IsOffered(core.StarUID, remnant) && wallet.CheckIfPlayerHasRequiredResources(GetNeeds(remnant)));

    /// <summary>In tachyons.</summary>
    public int GetPremiumPrice(StructureTypeEnum remnant) => IsGift(remnant) ? 0 : TachyonCost;

    /// <summary>False if it can't be had.</summary>
    public bool Build(string uid, StructureTypeEnum remnant, bool isPremium)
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
            signalBus.Fire(new BlackHoleProgressSignal());
            signalBus.Fire(new CreateFirstPlanetSlotSignal { ParentUID = uid });
        }

        signalBus.Fire(new CloseAllWindowsSignal());
        return true;
    }

    /// <summary>The black hole that has its lesson still before it costs nothing.</summary>
    private bool IsGift(StructureTypeEnum remnant) =>
        remnant == StructureTypeEnum.BlackHole && !tutorials.IsTutorialDone(TutorialTypeEnum.SupernovaRemnantBlackHoleTutorial);

    private bool TryPayPremium(StructureTypeEnum remnant) =>
        GetPremiumPrice(remnant) is var price && (price == 0 || wallet.TryPay(ResourceTypeEnum.Tachyon, price));
}
