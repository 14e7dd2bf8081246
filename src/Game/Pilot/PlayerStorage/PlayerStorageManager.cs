namespace Quenvell.Game;

/// <summary>
/// What the player carries and has not brought home yet. There is no other account of it: who gathers asks for the
/// <see cref="FreeSpace"/>, and the gauge shows what it reads here.
/// </summary>
public sealed class PlayerStorageManager(
    SignalBus signalBus, Lifetime lifetime, UpgradesManager upgrades, TutorialManager tutorials, StructureMediator structures, PlayerHolds holds,
    GlobalBoosters boosters, GameTime time, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Storage, SaveKeysEnum.PlayerStorageManager), IInitializable
{
    private const double SecondsToShow = 5;

    /// <summary>The rest is not worth another field.</summary>
    private const float NearlyFull = 0.9f;

    private static readonly ResourceTypeEnum[] Resources = [.. Enum.GetValues<ResourceTypeEnum>().Where(static resource => resource != ResourceTypeEnum.None)];

    [SaveField] private Dictionary<ResourceTypeEnum, int> _playerStorage = [];

    // As in the wallet: a lost file of tutorials must not cost the load.
    [SaveField] private bool _isWelcomeTutorialDone;
    private double _changedAt;
    private (ResourceTypeEnum Resource, int Amount) _kept;

    /// <summary>The live storage.</summary>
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

    /// <summary>What is left of it is kept: all else stays where it is.</summary>
    public bool HasOnlyKeptRoom => FreeSpace is > 0 and var free && free <= _kept.Amount;

    /// <summary>All that it is kept for still fits in.</summary>
    public bool HasKeptRoom => _kept.Amount > 0 && FreeSpace >= _kept.Amount;

    /// <summary>The part of the whole storage that is empty and kept.</summary>
    public float KeptRatio => (float)Math.Min(FreeSpace, _kept.Amount) / PlayerStorageCapacity;

    public ResourceTypeEnum KeptFor => _kept.Resource;

    /// <summary>It's time to go home.</summary>
    public bool IsNearlyFull => CurrentStorageCapacityRatio >= NearlyFull;

    /// <summary>He can neither gather nor hand anything over.</summary>
    public bool BlockResourceGameInteractions => holds.IsHeld(PlayerHoldEnum.Storage | PlayerHoldEnum.Pointer);

    /// <summary>1 is full.</summary>
    public float CurrentStorageCapacityRatio => (float)ParticlesInPlayerStorageCount / PlayerStorageCapacity;

    /// <summary>Something has come in a moment ago.</summary>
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

    /// <summary>So much of it shall fit in, whatever drifts by on the way there. Half of the storage is for anything.</summary>
    public void KeepRoomFor(ResourceTypeEnum resource, int amount) => _kept = (resource, Math.Min(amount, PlayerStorageCapacity / 2));

    /// <summary>How much of the free space is kept for something else than this.</summary>
    public int KeptFrom(ResourceTypeEnum resource) => resource == _kept.Resource ? 0 : _kept.Amount;

    /// <summary>What his load would add to the wallet if he brought it home now, while a booster may run.</summary>
    public double GainAtHome(ResourceTypeEnum resource) => boosters.Boost(resource, _playerStorage.GetValueOrDefault(resource));

    /// <summary>Takes in what was gathered; it must fit.</summary>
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
        if (FreeSpace == 0) signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.ReachPointSound });
    }

    /// <summary>The load has come home: it goes into the wallet, and is answered to who wants to show it.</summary>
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

    /// <summary>A copy of what is there.</summary>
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
