namespace Quenvell.Game;

/// <summary>Keeps the galaxies, of which there is one, and knows which black hole is its centre. As a view it shows nothing yet.</summary>
public sealed class GalaxyController(SaveManager saveManager, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Space, SaveKeysEnum.GalaxyController), ISpaceController, IInitializable
{
    [SaveField] private List<GalaxyData> _galaxyDataList = [];

    public SpaceViewTypeEnum SpaceViewType => SpaceViewTypeEnum.Galaxy;

    public bool IsActive { get; private set; }

    /// <summary>It stays the same when the player leaves space.</summary>
    public string? CurrentGalaxy { get; private set; }

    public void Initialize()
    {
        InitializeSave();
        if (_galaxyDataList.Count == 0) AddElementToSave(new GalaxyData { UID = "Galaxy0", ParentUID = "Cluster", GalaxyType = GalaxyTypeEnum.CentralGalaxy });
        CurrentGalaxy = _galaxyDataList[0].UID;
        signalBus.Subscribe<BlackHoleCreationSignal>(OnBlackHole, lifetime);
    }

    public void InitializeSave() => LoadFields();

    public GalaxyData? GetDataFromSave(string id) => _galaxyDataList.Find(id, static (galaxy, id) => galaxy.UID == id);

    public void AddElementToSave(GalaxyData element)
    {
        _galaxyDataList.Add(element);
        SaveFields(forceImmediateWrite: false);
    }

    public void Activate(string guid) => CurrentGalaxy = guid;

    public void Show(string guid, Vector2Int tilePosition) => IsActive = true;

    public void Update(Vector2Int tilePosition)
    {
    }

    public void Hide() => IsActive = false;

    public void Reset()
    {
    }

    /// <summary>The first one is the centre for ever.</summary>
    private void OnBlackHole(BlackHoleCreationSignal signal)
    {
        if (GetDataFromSave(CurrentGalaxy!) is not { CenterUID: null } galaxy) return;
        galaxy.CenterUID = signal.UID;
        SaveFields(forceImmediateWrite: true);
    }
}
