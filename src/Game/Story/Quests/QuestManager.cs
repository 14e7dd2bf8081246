namespace Quenvell.Game;

/// <summary>
/// Counts the progress of missions in open quests. When the player claims rewards, first those of missions, then that of their quest, it opens the next quest.
/// </summary>
public sealed class QuestManager(
    SaveManager saveManager, QuestsSO configuration, NewGameSO newGame, IEnumerable<MissionRule> rules, TutorialManager tutorials,
    FirebaseManager firebaseManager, SignalBus signalBus, Lifetime lifetime)
    : QuestSavableObject(saveManager, configuration, newGame), IInitializable
{
    private readonly Dictionary<MissionTypeEnum, MissionRule> _rules = rules.ToDictionary(static rule => rule.Kind);
    private Dictionary<MissionTypeEnum, List<MissionData>> _openMissions = [];

    /// <summary>Whether any mission or quest has a reward to claim.</summary>
    public bool IsRewardWaiting => GetQuestDataList().Exists(static quest => quest.HasReward);

    /// <summary>Whether every quest is done and its reward claimed. The story goes on if a later version adds another quest.</summary>
    internal bool IsStoryTold => GetQuestDataList().TrueForAll(static quest => quest.Claimed);

    public void Initialize()
    {
        InitializeSave();
        BeginFirstMissionAgain();
        signalBus.Subscribe<MissionEndSignal>(OnMissionEndSignal, lifetime);
        signalBus.Subscribe<QuestClaimedSignal>(signal => QuestClaimed(signal.QuestData), lifetime);
        signalBus.Subscribe<QuestInitializerSignal>(QuestReload, lifetime);
        signalBus.Subscribe<QuestProgressSignal>(QuestReload, lifetime);
        signalBus.Subscribe<DebugQuestCompleteSignal>(OnDebugQuestComplete, lifetime);
        foreach (var rule in _rules.Values) rule.Join(signalBus, this, lifetime);
        QuestReload();
    }

    /// <summary>Whether any mission has a reward to claim. Rewards of whole quests don't count.</summary>
    public bool IsMissionNotClaimed() => GetQuestDataList().Exists(static quest =>
        quest is { Locked: false, Completed: false } && quest.MissionDataList.Exists(static mission => mission.HasReward));

    /// <summary>The reward of the quest itself, without its missions.</summary>
    public Dictionary<ResourceTypeEnum, double> GetRewardFromFirebase(QuestTypeEnum questType) => firebaseManager.GetAmounts($"{questType}");

    /// <summary>The resources that the mission pays, besides its experience.</summary>
    public Dictionary<ResourceTypeEnum, int> GetMissionRewards(MissionData mission) =>
        firebaseManager.GetJsonObject<MissionRewardsJsonObject>(FirebaseRemoteConfigKeys.MissionRewards, static table =>
            table?.MissionRewards.TrueForAll(static row => row.Resource?.Values.All(static amount => amount >= 0) is not false) is not false)
            ?.MissionRewards.Find(row => row.Id == mission.MissionID)?.Resource ?? [];

    /// <summary>
    /// Finds the open missions and counts what the player already has for them. Progress never goes back, even if the player lost something with a damaged
    /// file.
    /// </summary>
    public void QuestReload()
    {
        Changes++;
        // A mission that is completed by this count calls this method again, so the loop keeps to the missions that were open at first.
        var missions = _openMissions = GetQuestDataList().Where(static quest => !quest.Locked).SelectMany(static quest => quest.MissionDataList)
            .Where(static mission => !mission.IsCompleted).GroupBy(static mission => mission.Settings.MissionTypeEnum)
            .ToDictionary(static kind => kind.Key, static kind => kind.ToList());
        foreach (var (kind, ofKind) in missions)
        {
            if (!_rules.TryGetValue(kind, out var rule)) continue;
            // Even without a new count a mission may be complete, since the save may come from a version in which the mission took more.
            foreach (var mission in rule.CountsEach ? ofKind : ofKind.Take(1))
                UpdateMissionProgress(mission, Math.Max(rule.Count(mission.Settings) ?? 0, mission.CurrentTargetMissionValue));
        }
    }

    /// <summary>Whether a mission of this kind is open.</summary>
    internal bool Counts(MissionTypeEnum kind) => _openMissions.ContainsKey(kind);

    /// <summary>Updates the open missions of a kind. The function gets a mission and its progress, and returns the new progress.</summary>
    internal void Advance(MissionTypeEnum kind, Func<MissionSO, int, int> next)
    {
        if (!_openMissions.TryGetValue(kind, out var missions)) return;
        foreach (var mission in missions) UpdateMissionProgress(mission, next(mission.Settings, mission.CurrentTargetMissionValue));
    }

    /// <summary>Completes all open missions, so that only the claims are left. For developers.</summary>
    internal void ReachOpenMissions()
    {
        foreach (var kind in _openMissions.Keys.ToArray()) Advance(kind, static (mission, _) => mission.TargetMissionValue);
    }

    private void UpdateMissionProgress(MissionData mission, int value)
    {
        var goal = mission.Settings.TargetMissionValue;
        value = Math.Clamp(value, 0, goal);
        if (mission.IsCompleted || (value == mission.CurrentTargetMissionValue && value < goal)) return;
        mission.CurrentTargetMissionValue = value;
        mission.IsCompleted = value == goal;
        Save(forceImmediateWrite: mission.IsCompleted);
        if (!mission.IsCompleted) return;
        QuestReload();
        signalBus.Fire(new MissionCompleteSignal { MissionIdType = mission.MissionIDTypeEnum });
        signalBus.PlaySound(AudioClipTypeEnum.MissionAccomplishedSound);
    }

    private void OnMissionEndSignal(MissionEndSignal signal)
    {
        // A second press, or a video that ends after the claim, pays nothing.
        if (GetMissionDataByID(signal.QuestId, signal.MissionId) is not { IsCompleted: true, IsClaimed: false } mission) return;
        mission.IsClaimed = true;
        Save(forceImmediateWrite: true);
        signalBus.Fire(ResourcesSignal.Add(signal.Resource));
        signalBus.Fire(new ExperienceSignal { Experience = (int)signal.Exp });
        signalBus.Fire(new MissionClaimSignal { MissionIDType = mission.MissionIDTypeEnum });
        signalBus.Fire(new TutorialSignal(mission.Settings.TutorialType));
        CheckAllMissionCompleted(GetQuestDataByID(signal.QuestId)!);
    }

    private void CheckAllMissionCompleted(QuestData quest)
    {
        if (quest.Completed || !quest.MissionDataList.TrueForAll(static mission => mission.IsClaimed)) return;
        quest.Completed = true;
        signalBus.Fire(new QuestCompletedSignal { QuestType = quest.QuestTypeEnum });
        Save(forceImmediateWrite: true);
    }

    private void QuestClaimed(QuestData quest)
    {
        if (quest is not { Completed: true, Claimed: false }) return;
        quest.Claimed = true;
        signalBus.Fire(new QuestFinishSignal { QuestType = quest.QuestTypeEnum });
        if (GetQuestSO(quest.QuestTypeEnum)?.TutorialType is { } tutorial and not TutorialTypeEnum.None)
            signalBus.Fire(new TutorialSignal(tutorial));
        UnlockNextQuest();
        Save(forceImmediateWrite: true);
    }

    private void UnlockNextQuest()
    {
        if (GetQuestDataList().Find(static quest => !quest.Claimed) is not { } next) return;
        next.Locked = false;
        QuestReload();
    }

    /// <summary>A player who left the game during the welcome begins it again, and the first mission too. Its reward is paid only once.</summary>
    private void BeginFirstMissionAgain()
    {
        if (tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial) || GetMissionByType(MissionIDTypeEnum.Quest001Mission01) is not { } first) return;
        first.CurrentTargetMissionValue = 0;
        first.IsCompleted = false;
    }

    private void OnDebugQuestComplete(DebugQuestCompleteSignal signal)
    {
        foreach (var quest in GetQuestDataList())
        {
            if (signal.QuestTypeEnum != QuestTypeEnum.AllQuestsDebug && signal.QuestTypeEnum != quest.QuestTypeEnum) continue;
            quest.MissionDataList.ForEach(QuestBeginnings.Claim);
            CheckAllMissionCompleted(quest); // The quest's own reward opens the next quest.
        }

        Save(forceImmediateWrite: false);
        QuestReload();
    }
}
