namespace Quenvell.Game;

/// <summary>Keeps the galaxies, of which there is only one, and the black hole in its centre. Nothing is drawn in this view yet.</summary>
public sealed class GalaxyController(SaveManager saveManager, BlackHoleMediator blackHoles, SignalBus signalBus, Lifetime lifetime)
    : GalaxySavableObject(saveManager), ISpaceController, IInitializable
{
    public SpaceViewTypeEnum SpaceViewType => SpaceViewTypeEnum.Galaxy;

    public bool IsActive { get; private set; }

    /// <summary>The galaxy stays current when the player leaves space.</summary>
    public string? CurrentGalaxy { get; private set; }

    public void Initialize()
    {
        InitializeSave();
        if (Elements.Count == 0) AddElementToSave(new GalaxyData { UID = "Galaxy0", ParentUID = "Cluster", GalaxyType = GalaxyTypeEnum.CentralGalaxy });
        CurrentGalaxy = Elements[0].UID;
        if (blackHoles.GetDataFromSave() is [var first, ..]) SetCentre(first.UID); // In case the file with the galaxy was lost.
        signalBus.Subscribe<BlackHoleCreationSignal>(signal => SetCentre(signal.UID), lifetime);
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

    /// <summary>Makes a black hole the centre of the galaxy, unless there already is one.</summary>
    private void SetCentre(string blackHole)
    {
        if (GetDataFromSave(CurrentGalaxy!) is not { CenterUID: null } galaxy) return;
        galaxy.CenterUID = blackHole;
        SaveFields(forceImmediateWrite: true);
    }
}
