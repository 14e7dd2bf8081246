namespace Quenvell.Game;

/// <summary>The view of a sector: star sites, solar systems, regions and black holes from far above.</summary>
public sealed class GalaxySectorController(
    SaveManager saveManager, SpaceSO space, SpaceAdapter world, StructureManager structures, StarburstRegionMediator regions, GalaxyController galaxies,
    GameECSViewsManager views, SignalBus signalBus, Lifetime lifetime)
    : GalaxySectorSavableObject(saveManager), ISpaceController, ISpaceSteps, IInitializable
{
    public SpaceViewTypeEnum SpaceViewType => SpaceViewTypeEnum.GalaxySector;

    public bool IsActive { get; private set; }

    /// <summary>The sector stays current while one of its solar systems is shown.</summary>
    public string? CurrentGalaxySector { get; private set; }

    /// <summary>The sector that is shown now, or null.</summary>
    public string? ShownSector => IsActive ? CurrentGalaxySector : null;

    /// <summary>The star sites and stars of the sector. Any change replaces the array.</summary>
    public StructureData[] Stars { get; private set; } = [];

    /// <summary>Whether the labels are hidden until the sector is shown again.</summary>
    public bool HidesLabels { get; private set; }

    public void Initialize()
    {
        InitializeSave();
        if (GetDataFromSave(GalaxySectorData.FirstUID) is null)
        {
            AddElementToSave(new GalaxySectorData
            {
                UID = GalaxySectorData.FirstUID,
                ParentUID = "Galaxy0",
                GalaxySectorType = GalaxySectorTypeEnum.CentralGalaxySector,
            });
        }

        signalBus.Subscribe<CreateStarburstRegionSignal>(OnRegion, lifetime);
        signalBus.Subscribe<StructureCreationSignal>(OnCreation, lifetime);
        signalBus.Subscribe<StructureBuildSignal>(OnBuild, lifetime);
        signalBus.Subscribe<ReloadSimplifiedSolarSystemsSignal>(Reload, lifetime);
        signalBus.Subscribe<RemoveAllSolarSystemsAroundBlackHoleSignal>(Reload, lifetime);
    }

    /// <summary>Returns the areas of a sector. Regions refer to them by index.</summary>
    public IReadOnlyList<GalaxySectorElementSO> GetAreas(string sector) =>
        GetDataFromSave(sector) is { } found && space.GalaxySectors.TryGetValue(found.GalaxySectorType, out var kind) ? kind.GalaxySectorsElements : [];

    public void Activate(string guid) => CurrentGalaxySector = guid;

    public void Show(string guid, Vector2Int tilePosition)
    {
        IsActive = true;
        HidesLabels = false;
        world.Show(new SpaceBuild(SpaceViewType, guid, tilePosition));
        FindStars();
    }

    public void Update(Vector2Int tilePosition)
    {
    }

    public void Hide()
    {
        IsActive = false;
        Stars = [];
    }

    public void Reset() => CurrentGalaxySector = null;

    /// <summary>Hides the labels until the sector is shown again.</summary>
    public void HideLabels() => HidesLabels = true;

    /// <summary>The singularity stands in the sector that contains the centre of the galaxy.</summary>
    public IEnumerable<SpaceStep> StepsFor(SpaceBuild build)
    {
        if (build.View == SpaceViewType && HoldsCentre(build.UID))
            yield return new(SpaceStepPlace.InitialSingularity, SystemTypeEnum.InitialSingularitySystem, new InitialSingularitySpawnerSystemParameters());
    }

    private bool HoldsCentre(string sector) =>
        galaxies.GetDataFromSave(galaxies.CurrentGalaxy!) is { CenterUID: not null }
        && GetDataFromSave(sector) is { GalaxySectorType: GalaxySectorTypeEnum.CentralGalaxySector };

    private void FindStars() => Stars =
    [
        .. structures.GetDataFromSave().Where(structure => structures.GetBlueprint(structure.StructureType).StructureGroup == StructureGroupTypeEnum.Star),
    ];

    private void Reload()
    {
        if (!IsActive) return;
        world.Reload(new SpaceBuild(SpaceViewType, CurrentGalaxySector!, views.CurrentTilePosition));
        FindStars();
    }

    private void OnCreation(StructureCreationSignal signal)
    {
        if (!IsActive || (signal.StructureGroupType != StructureGroupTypeEnum.Star && signal.StructureType != StructureTypeEnum.BlackHole)) return;
        Reload();
    }

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.StructureGroupType == StructureGroupTypeEnum.Star) Reload();
    }

    /// <summary>Remembers that a region of the sector produces.</summary>
    private void OnRegion(CreateStarburstRegionSignal signal)
    {
        if (regions.GetDataFromSave(signal.UID) is not { } region) return;
        if (GetDataFromSave(region.ParentUID) is not { IsFirstStarburstRegionBuilt: false } sector) return;
        sector.IsFirstStarburstRegionBuilt = true;
        SaveFields(forceImmediateWrite: true);
    }
}
