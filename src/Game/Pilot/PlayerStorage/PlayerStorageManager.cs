namespace Quenvell.Game;

/// <summary>
/// Keeps what the player has collected and not yet brought home. It is the only place for this data, so check <see cref="FreeSpace"/> before collecting.
/// </summary>
public sealed class PlayerStorageManager(
    SignalBus signalBus, Lifetime lifetime, UpgradesManager upgrades, TutorialManager tutorials, StructureMediator structures, PlayerHolds holds,
    GameTime time, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Storage, SaveKeysEnum.PlayerStorageManager), IInitializable
{
    private const double SecondsToShow = 5;

    private static readonly ResourceTypeEnum[] Resources = [.. Enum.GetValues<ResourceTypeEnum>().Where(static resource => resource != ResourceTypeEnum.None)];

    [SaveField] private Dictionary<ResourceTypeEnum, int> _playerStorage = [];

    // Also saved here, so that losing the file with the lessons doesn't delete the load.
    [SaveField] private bool _isWelcomeTutorialDone;
    private double _changedAt;

    public int PlayerStorageCapacity => (int)upgrades.GetUpgradeValue(UpgradeTypeEnum.StorageCapacity);

    public int ParticlesInPlayerStorageCount
    {
        get
        {
            var count = 0;
            foreach (var amount in _playerStorage.Values) count += amount;
            return count;
        }
    }

    public int FreeSpace => Math.Max(0, PlayerStorageCapacity - ParticlesInPlayerStorageCount);

    /// <summary>Whether the player can neither collect nor pay for buildings at the moment.</summary>
    public bool BlockResourceGameInteractions => holds.IsHeld(PlayerHoldEnum.Storage | PlayerHoldEnum.Pointer);

    /// <summary>Used share of the storage, from 0 to 1, even if it has taken more than fits.</summary>
    public float CurrentStorageCapacityRatio => Math.Min(1, (float)ParticlesInPlayerStorageCount / PlayerStorageCapacity);

    /// <summary>Whether particles have been added in the last few seconds.</summary>
    public bool IsGrowing => time.Elapsed - _changedAt < SecondsToShow;

    public void Initialize()
    {
        signalBus.Subscribe<PlayerRespawnSignal>(OnRespawn, lifetime);
        LoadFields();
        _changedAt = time.Elapsed;
        if (_playerStorage.Count > 0 && (_isWelcomeTutorialDone || tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial))) return;
        ClearPlayerStorage();
        Save(force: false);
    }

    /// <summary>Stores collected particles. The caller must make sure that there is room for them.</summary>
    public void UpdatePlayerStorage(Dictionary<ResourceTypeEnum, int> particles)
    {
        signalBus.Fire(new VibrationSignal { VibrationForce = VibrationForceEnum.SlightVibration });
        if ((particles.ContainsKey(ResourceTypeEnum.Hydrogen) || particles.ContainsKey(ResourceTypeEnum.Helium))
            && !structures.IsStructureKnown(StructureTypeEnum.HealingStructure))
        {
            signalBus.Fire(new TutorialSignal(TutorialTypeEnum.FirstDamageTutorial));
        }

        foreach (var (resource, amount) in particles) CollectionUtils.AddValueToResources(_playerStorage, resource, amount);
        Save(force: false);
        _changedAt = time.Elapsed;
        signalBus.Fire(new ParticleDamageSignal(particles));
        signalBus.Fire(new PlayerStorageCollectSignal { Resources = particles });
    }

    /// <summary>Adds the load to the player's balance and empties the storage. Returns the load, so that the caller can show it.</summary>
    public Dictionary<ResourceTypeEnum, int> UnloadPlayerStorage()
    {
        var load = GetLoad();
        if (load.Count == 0) return load;
        signalBus.Fire(ResourcesSignal.Add(load));
        signalBus.Fire(new ExperienceSignal { Experience = ParticlesInPlayerStorageCount });
        signalBus.Fire(new PlayerStorageUnloadSignal { Resources = load });
        ClearPlayerStorage();
        Save(force: true);
        return load;
    }

    /// <summary>A copy of the storage without resources that aren't there.</summary>
    public Dictionary<ResourceTypeEnum, int> GetLoad() => _playerStorage.Where(static pair => pair.Value > 0).ToDictionary();

    private void ClearPlayerStorage()
    {
        foreach (var resource in Resources) _playerStorage[resource] = 0;
    }

    private void OnRespawn(PlayerRespawnSignal signal)
    {
        if (signal.Premium)
        {
            UnloadPlayerStorage();
            return;
        }

        ClearPlayerStorage();
        Save(force: true);
    }

    private void Save(bool force)
    {
        _isWelcomeTutorialDone |= tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial);
        SaveFields(force);
    }
}
