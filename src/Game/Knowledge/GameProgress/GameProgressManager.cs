namespace Quenvell.Game;

/// <summary>
/// The player's progress through the history of the universe. They fill one epoch after another with resources. Some epochs are locked until a quest is
/// claimed.
/// </summary>
public sealed class GameProgressManager(
    GameProgressConfigurationSO configuration, ResourcesMediator wallet, QuestMediator quests, SignalBus signalBus, Lifetime lifetime,
    SaveManager saveManager, ILogger<GameProgressManager> logger)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.GameProgressManager), IInitializable
{
    private const GameProgressLayerTypeEnum Last = GameProgressLayerTypeEnum.Reionization;

    /// <summary>The quest that opens each epoch. The first epoch is always open, and the last two are never opened.</summary>
    private static readonly Dictionary<GameProgressLayerTypeEnum, QuestTypeEnum> OpeningQuests = new()
    {
        [GameProgressLayerTypeEnum.Nucleon] = QuestTypeEnum.quest_automate_introduction,
        [GameProgressLayerTypeEnum.Atom] = QuestTypeEnum.quest_complete_the_automation,
        [GameProgressLayerTypeEnum.DarkAges] = QuestTypeEnum.quest_upgrade_blackhole,
        [GameProgressLayerTypeEnum.StarFormation] = QuestTypeEnum.quest_hadron_collider,
    };

    [SaveField] private Dictionary<GameProgressLayerTypeEnum, GameProgressLevelData> _progressDictionary = [];
    [SaveField] private GameProgressLayerTypeEnum _currentLayer = GameProgressLayerTypeEnum.Quark;
    [SaveField] private bool _firstTimeAccessedFlag;

    public GameProgressLayerTypeEnum CurrentGameProgressLayer => _currentLayer;

    /// <summary>Whether the epochs are shown between the intro and the game. The player can't do anything there.</summary>
    public bool FirstTimeAccessed => _firstTimeAccessedFlag;

    /// <summary>Whether the current epoch still waits for a quest.</summary>
    public bool IsLocked => _progressDictionary[_currentLayer].IsProgressLocked;

    /// <summary>Whether the last epoch is full.</summary>
    public bool IsComplete => _currentLayer == Last && IsFull(Last);

    /// <summary>Says what the current epoch waits for. Empty if it can be filled.</summary>
    public string TellLock() => !IsLocked ? "" : OpeningQuests.ContainsKey(_currentLayer) ? "Locked by quest" : "To be continued...";

    public bool HasResourcesToFillLayer => GetResourcesToFill().Count > 0;

    public void Initialize()
    {
        LoadFields();
        _firstTimeAccessedFlag = false; // A player who left during the visit after the intro starts in the game.
        foreach (var epoch in configuration.LayerConfiguration)
            _progressDictionary.TryAdd(epoch.LayerType, new GameProgressLevelData { IsProgressLocked = true });
        // A save from a later version may contain an epoch that this version doesn't have.
        _currentLayer = (GameProgressLayerTypeEnum)Math.Clamp((int)_currentLayer, (int)GameProgressLayerTypeEnum.Quark, (int)Last);
        // An epoch may need less in this version than in the one that wrote the save.
        while (_currentLayer < Last && IsFull(_currentLayer)) _currentLayer++;
        _progressDictionary[_currentLayer].IsActive = true;
        _progressDictionary[GameProgressLayerTypeEnum.Quark].IsProgressLocked = false;
        SaveFields(forceImmediateWrite: false);
        signalBus.Subscribe<IntroCompletionSignal>(() => _firstTimeAccessedFlag = true, lifetime);
    }

    public void ClearFirstTimeAccessedFlag() => _firstTimeAccessedFlag = false;

    /// <summary>Progress of an epoch, from 0 to 1.</summary>
    public float GetProgressPercentByLayer(GameProgressLayerTypeEnum layer)
    {
        if (configuration.GetLayerConfiguration(layer) is not { } epoch) return 0;
        // The save may contain more of a resource than this version needs.
        var packed = epoch.RequiredResources.Sum(needed => Math.Min(needed.Value, PackedIn(layer, needed.Key)));
        return (float)Math.Clamp(packed / epoch.RequiredResources.Values.Sum(), 0, 1);
    }

    public float GetCurrentLayerProgress() => GetProgressPercentByLayer(_currentLayer);

    /// <summary>What the current epoch still needs, in the order of display.</summary>
    public List<(ResourceTypeEnum Resource, double Amount)> GetMissingResources()
    {
        if (configuration.GetLayerConfiguration(_currentLayer) is not { } epoch) return [];
        return [.. epoch.ForceDisplayOrder.Where(epoch.RequiredResources.ContainsKey).Union(epoch.RequiredResources.Keys)
            .Select(resource => (resource, LeftIn(epoch, resource)))
            .Where(static missing => missing.Item2 > 0)];
    }

    /// <summary>Locks or unlocks each epoch by its quest. This happens when the player arrives and holds until their next visit.</summary>
    public void CheckQuestCompletions()
    {
        foreach (var (layer, progress) in _progressDictionary)
        {
            progress.IsProgressLocked = !IsOpen(layer);
            logger.LogInformation("Progress layer ({Layer}) progress is ({State})", layer, progress.IsProgressLocked ? "Locked" : "Unlocked");
        }

        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Pours in what one press takes. Returns the resources that were taken, or nothing if there is nothing to give or to fill.</summary>
    public IReadOnlyCollection<ResourceTypeEnum> Fill()
    {
        var taken = GetResourcesToFill();
        if (IsLocked || taken.Count == 0 || !wallet.TryPay(taken)) return [];
        var packed = _progressDictionary[_currentLayer].PackedResources;
        foreach (var (resource, amount) in taken) packed[resource] = packed.GetValueOrDefault(resource) + amount;
        if (IsFull(_currentLayer) && _currentLayer != Last) BeginNext();
        SaveFields(forceImmediateWrite: true);
        return taken.Keys;
    }

    private void BeginNext()
    {
        _currentLayer++;
        _progressDictionary[_currentLayer].IsActive = true;
        signalBus.Fire(new GameProgressNewLayerUnlockSignal(_currentLayer));
    }

    private Dictionary<ResourceTypeEnum, int> GetResourcesToFill()
    {
        var taken = new Dictionary<ResourceTypeEnum, int>();
        if (configuration.GetLayerConfiguration(_currentLayer) is not { } epoch) return taken;
        foreach (var (resource, most) in epoch.ResourcesGivenPerButtonTick)
        {
            var amount = (int)Math.Min(most, Math.Min(LeftIn(epoch, resource), wallet.ReturnResourceValue(resource)));
            if (amount > 0) taken.Add(resource, amount);
        }

        return taken;
    }

    private bool IsFull(GameProgressLayerTypeEnum layer) =>
        configuration.GetLayerConfiguration(layer) is { } epoch && epoch.RequiredResources.Keys.All(resource => LeftIn(epoch, resource) <= 0);

    private double LeftIn(GameProgressManagerLayerConfigurationSO epoch, ResourceTypeEnum resource) =>
        epoch.RequiredResources.GetValueOrDefault(resource) - PackedIn(epoch.LayerType, resource);

    private double PackedIn(GameProgressLayerTypeEnum layer, ResourceTypeEnum resource) =>
        _progressDictionary[layer].PackedResources.GetValueOrDefault(resource);

    private bool IsOpen(GameProgressLayerTypeEnum layer) =>
        layer == GameProgressLayerTypeEnum.Quark || (OpeningQuests.TryGetValue(layer, out var quest) && quests.IsClaimed(quest));
}
