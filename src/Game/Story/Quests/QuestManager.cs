namespace Quenvell.Game;

/// <summary>Counts the progress of missions in open quests, and answers questions about quests.</summary>
public sealed partial class QuestManager : QuestSavableObject, IInitializable, IWaitingRewards
{
    private readonly SignalBus _signalBus;
    private readonly Lifetime _lifetime;
    private readonly QuestsSO _configuration;
    private readonly TutorialManager _tutorials;
    private readonly FirebaseManager _firebaseManager;
    private readonly GlobalBoosters _boosters;
    private readonly Injector _injector;
    private readonly PlayerHolds _holds;
    private readonly Waits _waits;
    private readonly Dictionary<MissionTypeEnum, MissionRule> _rules;
    private readonly Dictionary<MissionIDTypeEnum, MissionSO> _missions = [];
    private Dictionary<MissionTypeEnum, List<OpenMission>> _openMissions = [];

    public QuestManager(
        SaveManager saveManager, QuestsSO configuration, NewGameSO newGame, SignalBus signalBus, Lifetime lifetime,
        TutorialManager tutorials, FirebaseManager firebaseManager, GlobalBoosters boosters, Injector injector, PlayerHolds holds, Waits waits,
        IEnumerable<MissionRule> rules)
        : base(saveManager, configuration, newGame)
    {
        (_signalBus, _lifetime, _configuration) = (signalBus, lifetime, configuration);
        (_tutorials, _firebaseManager, _boosters) = (tutorials, firebaseManager, boosters);
        (_injector, _holds, _waits) = (injector, holds, waits);
        _rules = rules.ToDictionary(static rule => rule.Kind);
        foreach (var mission in configuration.QuestsSOList.SelectMany(static quest => quest.MissionSOList))
            _missions.TryAdd(mission.MissionIDTypeEnum, mission);
    }

    /// <summary>Grows with each change, so that whatever shows quests knows when to update.</summary>
    public int Changes { get; private set; }

    public void Initialize()
    {
        InitializeSave();
        BeginFirstMissionAgain();
        _signalBus.Subscribe<MissionEndSignal>(OnMissionEndSignal, _lifetime);
        _signalBus.Subscribe<QuestClaimedSignal>(signal => QuestClaimed(signal.QuestData, signal.Reward), _lifetime);
        _signalBus.Subscribe<QuestInitializerSignal>(QuestReload, _lifetime);
        _signalBus.Subscribe<QuestProgressSignal>(QuestReload, _lifetime);
        _signalBus.Subscribe<DebugQuestCompleteSignal>(OnDebugQuestComplete, _lifetime);
        foreach (var rule in _rules.Values)
        {
            _injector.Inject(rule);
            rule.Join(_signalBus, this, _lifetime);
        }

        QuestReload();
    }

    public QuestSO? GetQuestSO(QuestTypeEnum questType) => _configuration.QuestsSOList.Find(questType, static (quest, type) => quest.QuestType == type);

    public MissionSO? GetMissionFromSO(MissionIDTypeEnum missionType) => _missions.GetValueOrDefault(missionType);

    /// <summary>
    /// Finds the open missions and counts what the player already has for them. Progress never goes back, even if the player lost something with a damaged
    /// file.
    /// </summary>
    public void QuestReload()
    {
        Changes++;
        var open =
            from quest in GetQuestDataList()
            where !quest.Locked
            from progress in quest.MissionDataList
            where !progress.IsCompleted
            let mission = GetMissionFromSO(progress.MissionIDTypeEnum)
            where mission is not null
            group new OpenMission(mission, progress) by mission.MissionTypeEnum;
        // A mission that is completed by this count calls this method again, so the loop keeps to the missions that were open at first.
        var missions = _openMissions = open.ToDictionary(static kind => kind.Key, static kind => kind.ToList());
        foreach (var (kind, ofKind) in missions)
        {
            if (!_rules.TryGetValue(kind, out var rule)) continue;
            // Even without a new count a mission may be complete, since the save may come from a version in which the mission took more.
            foreach (var (mission, progress) in rule.CountsEach ? ofKind : ofKind.Take(1))
                UpdateMissionProgress(mission, progress, Math.Max(rule.Count(mission) ?? 0, progress.CurrentTargetMissionValue));
        }
    }

    /// <summary>Completes all open missions, so that only the claims are left. For developers.</summary>
    internal void ReachOpenMissions()
    {
        foreach (var kind in _openMissions.Keys.ToArray()) Advance(kind, static (mission, _) => mission.TargetMissionValue);
    }

    /// <summary>Whether every quest is done and its reward claimed. The story goes on if a later version adds another quest.</summary>
    internal bool IsStoryTold => GetQuestDataList().TrueForAll(static quest => quest.Claimed);

    /// <summary>Whether a mission of this kind is open.</summary>
    internal bool Counts(MissionTypeEnum kind) => _openMissions.ContainsKey(kind);

    internal MissionSO? FindOpen(MissionTypeEnum kind) => _openMissions.TryGetValue(kind, out var missions) ? missions[0].Mission : null;

    /// <summary>How much of the resource the open missions still ask the player to gather themselves.</summary>
    internal int CountToCatch(ResourceTypeEnum resource)
    {
        var count = 0;
        foreach (var (mission, progress) in _openMissions.GetValueOrDefault(MissionTypeEnum.CollectResourceToStorage, []))
            if (mission.TargetMissionResourceType == resource) count += mission.TargetMissionValue - progress.CurrentTargetMissionValue;

        return count;
    }

    /// <summary>Updates the open missions of a kind. The function gets a mission and its progress, and returns the new progress.</summary>
    internal void Advance(MissionTypeEnum kind, Func<MissionSO, int, int> next)
    {
        if (!_openMissions.TryGetValue(kind, out var missions)) return;
        foreach (var (mission, progress) in missions) UpdateMissionProgress(mission, progress, next(mission, progress.CurrentTargetMissionValue));
    }

    private void UpdateMissionProgress(MissionSO mission, MissionData progress, int value)
    {
        value = Math.Clamp(value, 0, mission.TargetMissionValue);
        if (progress.IsCompleted || (value == progress.CurrentTargetMissionValue && value < mission.TargetMissionValue)) return;
        var hadReward = HasReward(progress);
        progress.CurrentTargetMissionValue = value;
        progress.IsCompleted = value == mission.TargetMissionValue;
        Save(forceImmediateWrite: progress.IsCompleted);
        if (progress.IsCompleted)
        {
            QuestReload();
            _signalBus.Fire(new MissionCompleteSignal { MissionIdType = mission.MissionIDTypeEnum });
        }

        if (!hadReward && HasReward(progress)) _waits.Start(AnnounceReward);
    }

    /// <summary>Plays the sound once the player sees the quest button. It is hidden while a black hole is born, for example.</summary>
    private async Task AnnounceReward()
    {
        await _waits.Until(() => !_holds.IsHeld(PlayerHoldEnum.Hud), _lifetime);
        _signalBus.PlaySound(AudioClipTypeEnum.MissionAccomplishedSound);
    }

    /// <summary>A player who left the game during the welcome begins it again, and the first mission too.</summary>
    private void BeginFirstMissionAgain()
    {
        if (_tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) || GetMissionByType(MissionIDTypeEnum.Quest001Mission01) is not { } first) return;
        first.CurrentTargetMissionValue = 0;
        first.IsCompleted = false;
        first.IsClaimed = false;
    }

    private void OnDebugQuestComplete(DebugQuestCompleteSignal signal)
    {
        foreach (var quest in GetQuestDataList())
        {
            if (signal.QuestTypeEnum != QuestTypeEnum.AllQuestsDebug && signal.QuestTypeEnum != quest.QuestTypeEnum) continue;
            foreach (var progress in quest.MissionDataList)
            {
                if (GetMissionFromSO(progress.MissionIDTypeEnum) is { } mission) QuestBeginnings.Claim(mission, progress);
            }

            CheckAllMissionCompleted(quest); // The quest's own reward opens the next quest.
        }

        Save(forceImmediateWrite: false);
        QuestReload();
    }

    private void Save(bool forceImmediateWrite)
    {
        Changes++;
        SaveFields(forceImmediateWrite);
    }

    private readonly record struct OpenMission(MissionSO Mission, MissionData Progress);
}
