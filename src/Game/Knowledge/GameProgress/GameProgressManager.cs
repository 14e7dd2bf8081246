namespace Quenvell.Game;

/// <summary>
/// The player's way through the history of the universe. He fills one epoch after another with what he owns; some wait until
/// a quest of the story is over.
/// </summary>
public sealed class GameProgressManager(
    GameProgressConfigurationSO configuration, ResourcesMediator resources, QuestMediator quests, SignalBus signalBus, Lifetime lifetime,
    SaveManager saveManager, ILogger<GameProgressManager> logger)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.GameProgressManager), IInitializable
{
    /// <summary>Those that quests open. They are all the player can fill.</summary>
    public const int EpochsOfStory = (int)GameProgressLayerTypeEnum.StarFormation;

    private const GameProgressLayerTypeEnum Last = GameProgressLayerTypeEnum.Reionization;

    /// <summary>The first epoch is open from the beginning, and no quest opens the last two.</summary>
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

    /// <summary>The epochs are shown between the intro and the game, and the player only looks on.</summary>
    public bool FirstTimeAccessed => _firstTimeAccessedFlag;

    /// <summary>The epoch that is being filled waits for a quest.</summary>
    public bool IsLocked => _progressDictionary[_currentLayer].IsProgressLocked;

    /// <summary>The epoch that is being filled is later than the story so far; no quest opens it.</summary>
    public bool IsBeyondStory => (int)_currentLayer > EpochsOfStory;

    /// <summary>Nobody fills the last epochs: they are history when the story is told.</summary>
    public bool IsHistoryComplete => IsBeyondStory && quests.IsClaimed(QuestTypeEnum.quest_primordial_civilization);

    /// <summary>The epoch before which the player stands: of those beyond the story none, until all is history.</summary>
    public GameProgressLayerTypeEnum ShownEpoch =>
        !IsBeyondStory ? _currentLayer : IsHistoryComplete ? Last : GameProgressLayerTypeEnum.StarFormation;

    /// <summary>How he reads where he stands.</summary>
    public string ShownName => !IsBeyondStory ? Epochs.NameOf(_currentLayer) : IsHistoryComplete ? "History complete" : "Up to the first stars";

    /// <summary>The quest whose reward opens the epoch that is being filled, or none if it is open already or beyond the story.</summary>
    public QuestTypeEnum AwaitedQuest => OpeningQuests.GetValueOrDefault(_currentLayer) is var quest && quests.IsClaimed(quest) ? QuestTypeEnum.None : quest;

    /// <summary>All of history is full.</summary>
    public bool IsComplete => _currentLayer == Last && IsFull(Last);

    public bool HasResourcesToFillLayer => GetResourcesToFill().Count > 0;

    public void Initialize()
    {
        LoadFields();
        _firstTimeAccessedFlag = false; // Whoever broke off the first visit is in the game already.
        foreach (var epoch in configuration.LayerConfiguration)
            _progressDictionary.TryAdd(epoch.LayerType, new GameProgressLevelData { IsProgressLocked = true });
        // A later version of the game may have known more of them.
        _currentLayer = (GameProgressLayerTypeEnum)Math.Clamp((int)_currentLayer, (int)GameProgressLayerTypeEnum.Quark, (int)Last);
        // This version may ask for less than the player has poured in already.
        while (_currentLayer < Last && IsFull(_currentLayer)) _currentLayer++;
        _progressDictionary[_currentLayer].IsActive = true;
        _progressDictionary[GameProgressLayerTypeEnum.Quark].IsProgressLocked = false;
        SaveFields(forceImmediateWrite: false);
        signalBus.Subscribe<IntroCompletionSignal>(() => _firstTimeAccessedFlag = true, lifetime);
    }

    public void ClearFirstTimeAccessedFlag() => _firstTimeAccessedFlag = false;

    /// <summary>How full an epoch is, up to 1.</summary>
    public float GetProgressPercentByLayer(GameProgressLayerTypeEnum layer)
    {
        if (configuration.GetLayerConfiguration(layer) is not { } epoch) return 0;
        // A saved game may know another price, and hold more of something than is asked for now.
        var packed = epoch.RequiredResources.Sum(needed => Math.Min(needed.Value, PackedIn(layer, needed.Key)));
        return (float)Math.Clamp(packed / epoch.RequiredResources.Values.Sum(), 0, 1);
    }

    /// <summary>How much of an epoch is history, up to 1.</summary>
    public float GetHistory(GameProgressLayerTypeEnum layer) =>
        (int)layer > EpochsOfStory && IsHistoryComplete ? 1 : GetProgressPercentByLayer(layer);

    public float GetCurrentLayerProgress() => GetProgressPercentByLayer(_currentLayer);

    /// <summary>What the present epoch still needs, in the order in which it is shown.</summary>
    public List<(ResourceTypeEnum Resource, double Amount)> GetMissingResources()
    {
        if (configuration.GetLayerConfiguration(_currentLayer) is not { } epoch) return [];
        return [.. epoch.ForceDisplayOrder.Where(epoch.RequiredResources.ContainsKey).Union(epoch.RequiredResources.Keys)
            .Select(resource => (resource, LeftIn(epoch, resource)))
            .Where(static missing => missing.Item2 > 0)];
    }

    /// <summary>How much the present epoch has of all that it takes, and the player owns.</summary>
    public MissionProgress CountPresent()
    {
        var all = configuration.GetLayerConfiguration(_currentLayer)?.RequiredResources.Values.Sum() ?? 0;
        var (missing, owned) = (0.0, 0.0);
        foreach (var (resource, amount) in GetMissingResources())
        {
            missing += amount;
            owned += Math.Min(amount, Math.Floor(resources.ReturnResourceValue(resource)));
        }

        return new MissionProgress((int)(all - missing), (int)all, (int)owned);
    }

    /// <summary>Locks and unlocks the epochs as the story has come. The player finds them so until he comes again.</summary>
    public void CheckQuestCompletions()
    {
        foreach (var (layer, progress) in _progressDictionary)
        {
            progress.IsProgressLocked = !IsOpen(layer);
            logger.LogInformation("Progress layer ({Layer}) progress is ({State})", layer, progress.IsProgressLocked ? "Locked" : "Unlocked");
        }

        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Pours in as much as one press takes. What was taken is empty when there is nothing to give, or nothing to fill.</summary>
    public IReadOnlyCollection<ResourceTypeEnum> Fill()
    {
        var taken = GetResourcesToFill();
        if (IsLocked || taken.Count == 0 || !resources.TryPay(taken)) return [];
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
            var amount = (int)Math.Min(most, Math.Min(LeftIn(epoch, resource), resources.ReturnResourceValue(resource)));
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
