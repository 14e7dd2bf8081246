namespace Quenvell.Game;

/// <summary>The view of a sector: star sites, solar systems, regions and black holes as they are from far above.</summary>
public sealed class GalaxySectorController(
    SaveManager saveManager, SpaceSO space, SpaceAdapter world, StructureManager structures, StarburstRegionMediator regions, GalaxyController galaxies,
    GameECSViewsManager layers, SignalBus signalBus, Lifetime lifetime)
    : GalaxySectorSavableObject(saveManager), ISpaceController, ISpaceSteps, IInitializable
{
    public SpaceViewTypeEnum SpaceViewType => SpaceViewTypeEnum.GalaxySector;

    public bool IsActive { get; private set; }

    /// <summary>Also while one of its solar systems is shown.</summary>
    public string? CurrentGalaxySector { get; private set; }

    /// <summary>Lets who looks back see all of it, wherever the player is.</summary>
    public bool IsLookedBackAt { get; set; }

    /// <summary>The one that a picture of the space layer holds now.</summary>
    public string? SeenSector => IsActive ? CurrentGalaxySector : IsLookedBackAt ? GalaxySectorData.FirstUID : null;

    /// <summary>The sites and stars that bear a label now. It is another list when one has come or gone.</summary>
    public StructureData[] Labels { get; private set; } = [];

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

    /// <summary>The areas of a sector; the index is the number of the area.</summary>
    public IReadOnlyList<GalaxySectorElementSO> GetAreas(string sector) =>
        GetDataFromSave(sector) is { } found && space.GalaxySectors.TryGetValue(found.GalaxySectorType, out var kind) ? kind.GalaxySectorsElements : [];

    public void Activate(string guid) => CurrentGalaxySector = guid;

    public void Show(string guid, Vector2Int tilePosition)
    {
        IsActive = true;
        world.Show(new SpaceBuild(SpaceViewType, guid, tilePosition));
        ShowLabels();
    }

    public void Update(Vector2Int tilePosition)
    {
    }

    public void Hide()
    {
        IsActive = false;
        HideLabels();
    }

    public void Reset() => CurrentGalaxySector = null;

    /// <summary>Until the sector is shown anew.</summary>
    public void HideLabels() => Labels = [];

    /// <summary>The singularity is where the galaxy has its centre.</summary>
    public IEnumerable<SpaceStep> StepsFor(SpaceBuild build)
    {
        if (build.View == SpaceViewType && HoldsCentre(build.UID))
            yield return new(SpaceStepPlace.InitialSingularity, SystemTypeEnum.InitialSingularitySystem, new InitialSingularitySpawnerSystemParameters());
    }

    private bool HoldsCentre(string sector) =>
        galaxies.GetDataFromSave(galaxies.CurrentGalaxy!) is { CenterUID: { } centre } && regions.GetDataFromSave(centre)?.ParentUID == sector;

    private void ShowLabels() => Labels =
    [
        .. structures.GetDataFromSave().Where(structure => structures.GetBlueprint(structure.StructureType).StructureGroup == StructureGroupTypeEnum.Star),
    ];

    private void Reload()
    {
        if (!IsActive) return;
        world.Reload(new SpaceBuild(SpaceViewType, CurrentGalaxySector!, layers.CurrentTilePosition));
        if (Labels.Length > 0) ShowLabels();
    }

    private void OnCreation(StructureCreationSignal signal)
    {
        if (!IsActive || (signal.StructureGroupType != StructureGroupTypeEnum.Star && signal.StructureType != StructureTypeEnum.BlackHole)) return;
        Reload();
        ShowLabels();
    }

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.StructureGroupType == StructureGroupTypeEnum.Star) Reload();
    }

    private void OnRegion(CreateStarburstRegionSignal signal)
    {
        if (regions.GetDataFromSave(signal.UID) is { } region) NoteFirstRegion(region.ParentUID);
    }

    /// <summary>One of its regions produces.</summary>
    internal void NoteFirstRegion(string uid)
    {
        if (GetDataFromSave(uid) is not { IsFirstStarburstRegionBuilt: false } sector) return;
        sector.IsFirstStarburstRegionBuilt = true;
        SaveFields(forceImmediateWrite: true);
    }
}
