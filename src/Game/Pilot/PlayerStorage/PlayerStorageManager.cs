namespace Quenvell.Game;

/// <summary>
/// Keeps what the player has collected and not yet brought home. It is the only place for this data, so check <see cref="FreeSpace"/> before collecting.
/// </summary>
public sealed class PlayerStorageManager(
    SignalBus signalBus, Lifetime lifetime, UpgradesManager upgrades, TutorialManager tutorials, StructureMediator structures, PlayerHolds holds,
    GlobalBoosters boosters, GameTime time, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Storage, SaveKeysEnum.PlayerStorageManager), IInitializable
{
    private const double SecondsToShow = 5;

    /// <summary>Share from which the storage counts as nearly full, since a flight to another field isn't worth it.</summary>
    private const float NearlyFull = 0.9f;

    private static readonly ResourceTypeEnum[] Resources = [.. Enum.GetValues<ResourceTypeEnum>().Where(static resource => resource != ResourceTypeEnum.None)];

    [SaveField] private Dictionary<ResourceTypeEnum, int> _playerStorage = [];

    // Also saved here, so that losing the file with the lessons doesn't delete the load.
    [SaveField] private bool _isWelcomeTutorialDone;
    private double _changedAt;
    private long _refusedIn = -2;
    private (ResourceTypeEnum Resource, int Amount) _kept;

    /// <summary>The storage itself, not a copy.</summary>
    public Dictionary<ResourceTypeEnum, int> PlayerStorage => _playerStorage;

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

    /// <summary>Whether all remaining space is kept for one resource.</summary>
    public bool HasOnlyKeptRoom => FreeSpace is > 0 and var free && free <= _kept.Amount;

    /// <summary>Whether all of the space that is kept for a resource is still free.</summary>
    public bool HasKeptRoom => _kept.Amount > 0 && FreeSpace >= _kept.Amount;

    /// <summary>Whether there are particles within the player's reach that find no room.</summary>
    public bool IsRefusing => time.Tick - _refusedIn <= 1;

    /// <summary>Share of the whole storage that is empty and kept for one resource.</summary>
    public float KeptRatio => (float)Math.Min(FreeSpace, _kept.Amount) / PlayerStorageCapacity;

    public ResourceTypeEnum KeptFor => _kept.Resource;

    /// <summary>Whether the player should bring the load home.</summary>
    public bool IsNearlyFull => CurrentStorageCapacityRatio >= NearlyFull;

    /// <summary>Whether the player can neither collect nor unload at the moment.</summary>
    public bool BlockResourceGameInteractions => holds.IsHeld(PlayerHoldEnum.Storage | PlayerHoldEnum.Pointer);

    /// <summary>Used share of the storage, from 0 to 1.</summary>
    public float CurrentStorageCapacityRatio => (float)ParticlesInPlayerStorageCount / PlayerStorageCapacity;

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

    /// <summary>Keeps space for this amount of a resource, but at most half of the storage.</summary>
    public void KeepRoomFor(ResourceTypeEnum resource, int amount) => _kept = (resource, Math.Min(amount, PlayerStorageCapacity / 2));

    /// <summary>Space that this resource can't use, because it is kept for another one.</summary>
    public int KeptFrom(ResourceTypeEnum resource) => resource == _kept.Resource ? 0 : _kept.Amount;

    /// <summary>Called in every tick in which particles within the player's reach find no room.</summary>
    public void NoteRefusal() => _refusedIn = time.Tick;

    /// <summary>What the load would add to the player's balance now, including a booster.</summary>
    public double GainAtHome(ResourceTypeEnum resource) => boosters.Boost(resource, _playerStorage.GetValueOrDefault(resource));

    /// <summary>Stores collected particles. The caller must make sure that they fit.</summary>
    public void UpdatePlayerStorage(Dictionary<ResourceTypeEnum, int> particles)
    {
        signalBus.Fire(new VibrationSignal { VibrationForce = VibrationForceEnum.SlightVibration });
        if ((particles.ContainsKey(ResourceTypeEnum.Hydrogen) || particles.ContainsKey(ResourceTypeEnum.Helium))
            && !structures.IsStructureUnlocked(StructureTypeEnum.HealingStructure))
        {
            signalBus.Fire(new TutorialSignal(TutorialTypeEnum.FirstDamageTutorial));
        }

        foreach (var (resource, amount) in particles) CollectionUtils.AddValueToResources(_playerStorage, resource, amount);
        Save(force: false);
        _changedAt = time.Elapsed;
        signalBus.Fire(new ParticleDamageSignal(particles));
        signalBus.Fire(new PlayerStorageCollectSignal { Resources = particles });
        if (FreeSpace == 0) signalBus.PlaySound(AudioClipTypeEnum.ReachPointSound);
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
        Save(force: false);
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
