namespace Quenvell.Game;

/// <summary>Keeps how far each black hole has grown, and how many stars have ended around it since.</summary>
public sealed class BlackHoleManager(SaveManager saveManager, SpaceMediator space, StarMediator stars, SignalBus signalBus, Lifetime lifetime)
    : BlackHoleSavableObject(saveManager), IInitializable
{
    private string? _near;

    public void Initialize()
    {
        InitializeSave();
        signalBus.Subscribe<BlackHoleProgressSignal>(OnProgress, lifetime);
        signalBus.Subscribe<StructureCreationSignal>(OnCreation, lifetime);
        signalBus.Subscribe<UpgradeBlackHoleSignal>(OnUpgrade, lifetime);
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
    }

    /// <summary>In a solar system, returns the black hole that its star circles. Otherwise returns the black hole that the player is near, or null.</summary>
    public BlackHoleData? GetCurrentBlackHole()
    {
        var uid = space.IsInSystem && space.GetCurrentSolarSystem() is { } system ? stars.GetDataFromSave(system)?.BlackHoleUID : _near;
        return uid is null ? null : GetDataFromSave(uid);
    }

    /// <summary>Notes that the player has seen the finished region in the window of a fully grown black hole.</summary>
    public void NoteShown(BlackHoleData blackHole)
    {
        if (blackHole.Progress > 0) return;
        blackHole.Progress = 1;
        SaveFields(forceImmediateWrite: true);
    }

    private void OnCreation(StructureCreationSignal signal)
    {
        if (signal.StructureType != StructureTypeEnum.BlackHole || GetDataFromSave(signal.UID) is not null) return;
        AddElementToSave(new BlackHoleData
        {
            UID = signal.UID,
            ParentUID = signal.ParentUID ?? "",
            StructureType = StructureTypeEnum.BlackHole,
            WorldPosition = signal.WorldPosition,
            BlackHoleState = BlackHoleStateEnum.BlackHole,
        });
        signalBus.Fire<ReloadStarburstDiegeticSignal>();
        signalBus.Fire(new BlackHoleCreationSignal { UID = signal.UID });
    }

    private void OnProgress()
    {
        if (GetCurrentBlackHole() is not { } blackHole) return;
        blackHole.Progress++;
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Sets the new state on the signal, so that later subscribers find it there.</summary>
    private void OnUpgrade(UpgradeBlackHoleSignal signal)
    {
        if (GetDataFromSave(signal.UID) is not { BlackHoleState: < BlackHoleStateEnum.CentralBlackHole } blackHole) return;
        signal.State = ++blackHole.BlackHoleState;
        blackHole.Progress = 0;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new UpgradeBlackHoleStateAfterUpgrade { UID = blackHole.UID, State = blackHole.BlackHoleState });
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != GameEntityTypeEnum.SimplifiedBlackHole) return;
        if (signal.HasEntered) _near = signal.UID;
        else if (_near == signal.UID) _near = null;
    }
}
