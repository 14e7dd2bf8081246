namespace Quenvell.Game;

/// <summary>
/// Keeps the regions in which stars are born: places that wait for the player's choice, then for their star to become a black hole,
/// and that produce once this has grown.
/// </summary>
public sealed class StarburstRegionManager : SavableObject, IInitializable, ISpaceObjects, IProducers
{
    private readonly StarburstRegionsSO _kinds;
    private readonly SignalBus _signalBus;
    [SaveField] private List<StarburstRegionData> _starburstRegionDataList = [];

    public StarburstRegionManager(SaveManager saveManager, StarburstRegionsSO kinds, SignalBus signalBus, Lifetime lifetime)
        : base(saveManager, SaveFileEnum.StarburstRegions, SaveKeysEnum.StarburstRegionManager)
    {
        (_kinds, _signalBus) = (kinds, signalBus);
        signalBus.Subscribe<CreateStarburstRegionSignal>(OnGrown, lifetime);
        signalBus.Subscribe<StarburstRegionConfigurationCompleteSignal>(OnConfigured, lifetime);
    }

    public string ProducerName => "Starburst Region";

    public string ProductsName => "Elements and Star Cores";

    public CompletedActionTypeEnum CycleTimer => CompletedActionTypeEnum.StarburstRegionProduction;

    public CompletedActionTypeEnum PreviousCycleTimer => CompletedActionTypeEnum.StarburstRegionProductionPrevious;

    public void Initialize()
    {
        InitializeSave();
        if (_starburstRegionDataList.Count > 0) return;
        _starburstRegionDataList.Add(CentreOf(GalaxySectorData.FirstUID, 0, Vector3.Zero));
        SaveFields(forceImmediateWrite: false);
    }

    public void InitializeSave() => LoadFields();

    public StarburstRegionData? GetDataFromSave(string id) => _starburstRegionDataList.Find(id, static (region, id) => region.UID == id);

    /// <summary>The live list.</summary>
    public List<StarburstRegionData> GetDataFromSave() => _starburstRegionDataList;

    public void AddElementToSave(StarburstRegionData element)
    {
        _starburstRegionDataList.Add(element);
        SaveFields(forceImmediateWrite: true);
    }

    /// <summary>Opens the region of an area, unless it has one.</summary>
    public void AddCentre(string sector, int area, Vector3 place)
    {
        if (_starburstRegionDataList.Exists(region => region.ParentUID == sector && region.Area == area)) return;
        AddElementToSave(CentreOf(sector, area, place));
        _signalBus.Fire<ReloadStarburstDiegeticSignal>();
        _signalBus.Fire(new ReloadSimplifiedSolarSystemsSignal { ParentUID = sector });
    }

    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build) => build.View != SpaceViewTypeEnum.GalaxySector
        ? []
        : _starburstRegionDataList
            .Where(region => region.ParentUID == build.UID && region.StarburstRegionState != StarburstRegionStateEnum.ConfigurationDone)
            .Select(static region => region.StarburstRegionState == StarburstRegionStateEnum.Center
                ? new SpaceObject(region.UID, GameEntityTypeEnum.StarburstRegionCenter, region.WorldPosition, StarburstClusterPainter.CentreRadius)
                : new SpaceObject(region.UID, GameEntityTypeEnum.StarburstRegion, region.WorldPosition, StarburstClusterPainter.Radius));

    public IEnumerable<ProductionCycle> GetCycles()
    {
        foreach (var region in _starburstRegionDataList)
        {
            if (region.StarburstRegionState is StarburstRegionStateEnum.Center or StarburstRegionStateEnum.ConfigurationDone) continue;
            var kind = _kinds.StarburstRegion[region.StructureType];
            yield return new ProductionCycle(region.UID, kind.ProductionTime, kind.ResourcesRequired, kind.ResourcesProduction);
        }
    }

    private static StarburstRegionData CentreOf(string sector, int area, Vector3 place) => new()
    {
        UID = $"{Guid.NewGuid()}",
        ParentUID = sector,
        WorldPosition = place,
        StarburstRegionState = StarburstRegionStateEnum.Center,
        Area = area,
    };

    /// <summary>The site of its star takes the place of the centre.</summary>
    private void OnConfigured(StarburstRegionConfigurationCompleteSignal signal)
    {
        if (GetDataFromSave(signal.UID) is not { StarburstRegionState: StarburstRegionStateEnum.Center } region) return;
        (region.StarburstRegionState, region.StarType, region.StructureType) = (StarburstRegionStateEnum.ConfigurationDone, signal.StarType, signal.StarburstRegionType);
        SaveFields(forceImmediateWrite: true);
        _signalBus.Fire<ReloadStarburstDiegeticSignal>();
        _signalBus.Fire(new CreateSimplifiedSolarSystemSignal
        {
            ParentUID = region.ParentUID,
            UID = region.UID,
            StructureType = region.StarType,
            WorldPosition = region.WorldPosition,
        });
    }

    private void OnGrown(CreateStarburstRegionSignal signal)
    {
        if (GetDataFromSave(signal.UID) is not { StarburstRegionState: StarburstRegionStateEnum.ConfigurationDone } region) return;
        region.StarburstRegionState = StarburstRegionStateEnum.Small;
        SaveFields(forceImmediateWrite: true);
        _signalBus.Fire<ReloadStarburstDiegeticSignal>();
        this.BeginCycle(region.UID, _kinds.StarburstRegion[region.StructureType].ProductionTime, _signalBus);
    }
}
