namespace Quenvell.Game;

/// <summary>Keeps the solar systems, and is the view of a single one.</summary>
public sealed class SolarSystemController(
    SaveManager saveManager, SpaceAdapter world, StarMediator stars, CameraModel camera, Stage stage, SignalBus signalBus,
    Lifetime lifetime)
    : SolarSystemSavableObject(saveManager), ISpaceController, IInitializable
{
    private const float SecondsToApproach = 1;

    /// <summary>
    /// Place beside the star where the player arrives, outside its heat. The star and its planets are to their right, where the screen is free.
    /// </summary>
    public static readonly Vector3 Beside = new(-106, 0, 35);

    /// <summary>Remnants aren't hot. The player arrives closer to them, where no planet comes by and takes them along.</summary>
    private const float PartForRemnants = 0.62f;

    private Vector3? _cameFrom;

    public SpaceViewTypeEnum SpaceViewType => SpaceViewTypeEnum.SolarSystem;

    public bool IsActive { get; private set; }

    /// <summary>Null while no solar system is shown.</summary>
    public string? CurrentSolarSystem { get; private set; }

    /// <summary>The star whose solar system is shown, or null.</summary>
    public StarData? ShownStar => IsActive && CurrentSolarSystem is { } system ? stars.GetDataFromSave(system) : null;

    public void Initialize()
    {
        InitializeSave();
        // In case the file with the systems was lost.
        foreach (var star in stars.GetDataFromSave())
            if (star.SupernovaRemnantType != StructureTypeEnum.BlackHole) Add(star.StarUID, star.ParentUID, star.BlackHoleUID, star.StarPosition);

        signalBus.Subscribe<StructureBuildSignal>(OnBuild, lifetime);
        signalBus.Subscribe<StructureCreationSignal>(OnCreation, lifetime);
        signalBus.Subscribe<RemoveAllStarsAroundBlackHoleSignal>(OnStarsSwallowed, lifetime);
        signalBus.Subscribe<StarStateChangePrepareSignal>(OnStarStateChosen, lifetime);
        signalBus.Subscribe<BackToGalaxyViewSignal>(Return, lifetime);
    }

    public void Activate(string guid)
    {
        CurrentSolarSystem = guid;
        if (!IsActive) _cameFrom = camera.InvokeCameraFollowPositionRequested();
        if (stars.GetDataFromSave(guid) is not { } star) return;
        var beside = star.SupernovaRemnantType == StructureTypeEnum.None ? Beside : Beside * PartForRemnants;
        camera.InvokeSetCameraPosition(star.StarPosition + beside, SecondsToApproach);
    }

    public void Show(string guid, Vector2Int tilePosition)
    {
        IsActive = true;
        CurrentSolarSystem = guid;
        var star = stars.GetDataFromSave(guid);
        world.Show(new SpaceBuild(SpaceViewType, guid, tilePosition, star));
        if (star is not null) stage.Values.Set("_MainStarWorldPosition", new Vector4(star.StarPosition, 0));
    }

    public void Update(Vector2Int tilePosition) => world.UpdateView(tilePosition);

    public void Hide()
    {
        IsActive = false;
        CurrentSolarSystem = null;
    }

    public void Reset() => (CurrentSolarSystem, _cameFrom) = (null, null);

    /// <summary>Moves the camera back to where the player left the sector.</summary>
    private void Return()
    {
        if (_cameFrom is { } place) camera.InvokeSetCameraPosition(place, SecondsToApproach);
    }

    /// <summary>Adds the solar system of a star, unless there already is one.</summary>
    internal void Add(string star, string? sector, string? blackHole, Vector3 place)
    {
        if (GetDataFromSave(star) is not null) return;
        AddElementToSave(new SolarSystemData
        {
            UID = star,
            ParentUID = sector ?? GalaxySectorData.FirstUID,
            BlackHoleUID = blackHole,
            Type = SolarSystemTypeEnum.BasicSolarSystem,
            Position = place,
        });
    }

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.StructureGroupType == StructureGroupTypeEnum.Star) Add(signal.UID, signal.ParentUID, signal.OtherRelationUID, signal.WorldPosition);
    }

    private void OnCreation(StructureCreationSignal signal)
    {
        if (signal.StructureType == StructureTypeEnum.BlackHole) RemoveElementFromSave(signal.UID);
    }

    private void OnStarsSwallowed(RemoveAllStarsAroundBlackHoleSignal signal)
    {
        foreach (var star in signal.StarsToRemove) RemoveElementFromSave(star);
        signalBus.Fire(new RemoveAllSolarSystemsAroundBlackHoleSignal { ParentUID = signal.ParentUID, StarsToRemove = signal.StarsToRemove });
    }

    private void OnStarStateChosen(StarStateChangePrepareSignal signal)
    {
        if (CurrentSolarSystem is { } star)
            signalBus.Fire(new StarStateChangeSignal { GUID = star, StarState = signal.StarState, SupernovaRemnantType = signal.SupernovaRemnantType });
    }
}
