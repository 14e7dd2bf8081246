/*
 * Owns the saved regions and moves each through its states: Center, then ConfigurationDone when
 * the player's choice arrives, then Small when the signal of a grown black hole arrives. Each
 * handler accepts only the state before its own, saves, and then fires signals so that labels and
 * other listeners catch up. FindObjects and GetCycles read the same list to tell what stands in
 * the sector and what produces. Initialize must run first, as it prepares the save and subscribes.
 */
namespace Quenvell.Game;

/// <summary>
/// Keeps the starburst regions. A region first waits for the player's choice, then for its star to become a black hole, and produces once this black hole has
/// grown.
/// </summary>
public sealed class StarburstRegionManager(SaveManager saveManager, StarburstRegionsSO kinds, SignalBus signalBus, Lifetime lifetime)
    : StarburstRegionSavableObject(saveManager), IInitializable, ISpaceObjects, IProducers
{
    public string ProducerName => "Starburst Region";

    public string ProductsName => "Elements and Star Cores";

    public CompletedActionTypeEnum CycleTimer => CompletedActionTypeEnum.StarburstRegionProduction;

    public CompletedActionTypeEnum PreviousCycleTimer => CompletedActionTypeEnum.StarburstRegionProductionPrevious;

    public void Initialize()
    {
        InitializeSave();
        signalBus.Subscribe<CreateStarburstRegionSignal>(OnGrown, lifetime);
        signalBus.Subscribe<StarburstRegionConfigurationCompleteSignal>(OnConfigured, lifetime);
        // A save without regions gets area 0 of the first sector at the zero position; any other
        // keeps what it has.
        if (Elements.Count == 0) AddElementToSave(CentreOf(GalaxySectorData.FirstUID, 0, Vector3.Zero));
    }

    /// <summary>Opens the region of an area, unless it is open already.</summary>
    public void AddCentre(string sector, int area, Vector3 place)
    {
        // Looks at the area and not the state, so a region that is already configured or finished
        // also blocks a second one. Repeated calls change nothing and fire no signals.
        if (Elements.Exists(region => region.ParentUID == sector && region.Area == area)) return;
        AddElementToSave(CentreOf(sector, area, place));
        signalBus.Fire<ReloadStarburstDiegeticSignal>();
        signalBus.Fire(new ReloadSimplifiedSolarSystemsSignal { ParentUID = sector });
    }

    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build)
    {
        if (build.View != SpaceViewTypeEnum.GalaxySector) yield break;
        foreach (var region in Elements)
        {
            // Between the choice and the growth, the region itself adds no object at its place.
            if (region.ParentUID != build.UID || region.StarburstRegionState == StarburstRegionStateEnum.ConfigurationDone) continue;
            yield return region.StarburstRegionState == StarburstRegionStateEnum.Center
                ? new(region.UID, GameEntityTypeEnum.StarburstRegionCenter, region.WorldPosition, StarburstClusterPainter.CentreRadius)
                : new(region.UID, GameEntityTypeEnum.StarburstRegion, region.WorldPosition, StarburstClusterPainter.Radius);
        }
    }

    public IEnumerable<ProductionCycle> GetCycles()
    {
        foreach (var region in Elements)
        {
            if (region.StarburstRegionState is StarburstRegionStateEnum.Center or StarburstRegionStateEnum.ConfigurationDone) continue;
            var kind = KindOf(region);
            yield return new ProductionCycle(region.UID, kind.ProductionTime, kind.ResourcesRequired, kind.ResourcesProduction);
        }
    }

    /// <summary>
    /// Leaves StarType and StructureType unset, since OnConfigured fills them from the player's
    /// choice.
    /// </summary>
    private static StarburstRegionData CentreOf(string sector, int area, Vector3 place) => new()
    {
        UID = StringGenerator.GenerateStringGUID(),
        ParentUID = sector,
        WorldPosition = place,
        StarburstRegionState = StarburstRegionStateEnum.Center,
        Area = area,
    };

    /// <summary>If the type was lost with a damaged file, the region produces like the first one.</summary>
    private StarburstRegionSO KindOf(StarburstRegionData region) =>
        kinds.StarburstRegion.GetValueOrDefault(region.StructureType) ?? kinds.StarburstRegion[StructureTypeEnum.StarburstRegionPopulationIII];

    /// <summary>Replaces the centre of the region by the site of its first star.</summary>
    private void OnConfigured(StarburstRegionConfigurationCompleteSignal signal)
    {
        // Also stops a second choice for the same region, because the first one has moved it out
        // of Center.
        if (GetDataFromSave(signal.UID) is not { StarburstRegionState: StarburstRegionStateEnum.Center } region) return;
        (region.StarburstRegionState, region.StarType, region.StructureType) =
            (StarburstRegionStateEnum.ConfigurationDone, signal.StarType, signal.StarburstRegionType);
        // Comes before the signals, so listeners act on a choice that has already been passed to
        // the save.
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire<ReloadStarburstDiegeticSignal>();
        // The new system takes over the region's id, by which the region's black hole is later
        // looked up.
        signalBus.Fire(new CreateSimplifiedSolarSystemSignal
        {
            ParentUID = region.ParentUID,
            UID = region.UID,
            StructureType = region.StarType,
            WorldPosition = region.WorldPosition,
        });
    }

    private void OnGrown(CreateStarburstRegionSignal signal)
    {
        // Repeated signals end here, so a cycle that runs is not begun again.
        if (GetDataFromSave(signal.UID) is not { StarburstRegionState: StarburstRegionStateEnum.ConfigurationDone } region) return;
        region.StarburstRegionState = StarburstRegionStateEnum.Small;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire<ReloadStarburstDiegeticSignal>();
        // Comes after the state change, from which on GetCycles lists this region.
        this.BeginCycle(region.UID, KindOf(region).ProductionTime, signalBus);
    }
}
