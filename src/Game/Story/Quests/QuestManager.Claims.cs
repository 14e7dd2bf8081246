namespace Quenvell.Game;

/// <summary>Pays the rewards that the player claims: first those of missions, then that of their quest, which opens the next quest.</summary>
public sealed partial class QuestManager
{
    /// <summary>The reward of the quest itself, without its missions.</summary>
    public Dictionary<ResourceTypeEnum, double> GetRewardFromFirebase(QuestTypeEnum questType) => _firebaseManager.GetAmounts($"{questType}");

    /// <summary>The reward of the mission without the experience. May be empty.</summary>
    public Dictionary<ResourceTypeEnum, int> GetMissionReward(string missionID) =>
        _firebaseManager.GetJsonObject<MissionRewardsJsonObject>(FirebaseRemoteConfigKeys.MissionRewards, static table =>
            table.MissionRewards.TrueForAll(static row => row.Resource?.Values.All(static amount => amount >= 0) ?? true))
            ?.MissionRewards.Find(row => row.Id == missionID)?.Resource ?? [];

    /// <summary>
    /// Prefers rewards that only have to be claimed. Missions to settle new peoples are no source of star cores, since these peoples ask for star cores
    /// themselves.
    /// </summary>
    string? IWaitingRewards.FindReward(ResourceTypeEnum resource)
    {
        var paying = GetQuestDataList().Where(static quest => quest.IsOpen).SelectMany(static quest => quest.MissionDataList)
            .Where(mission => !mission.IsClaimed && RewardOf(mission).Resources.ContainsKey(resource)).ToList();
        var found = paying.Find(HasReward) ?? paying.Find(mission => (resource, GetMissionFromSO(mission.MissionIDTypeEnum)?.MissionTypeEnum)
            is not (ResourceTypeEnum.StarCore, MissionTypeEnum.CreateCivilization));
        return found is null ? null : $"\"{GetMissionFromSO(found.MissionIDTypeEnum)?.MissionTitle}\" pays some";
    }

    private void OnMissionEndSignal(MissionEndSignal signal)
    {
        // A second press, or a video that ends after the claim, pays nothing.
        if (GetMissionDataByID(signal.QuestId, signal.MissionId) is not { IsCompleted: true, IsClaimed: false } mission) return;
        mission.IsClaimed = true;
        Save(forceImmediateWrite: true);
        _signalBus.Fire(ResourcesSignal.Add(signal.Resource));
        _signalBus.Fire(new ExperienceSignal { Experience = (int)signal.Exp });
        _signalBus.Fire(new MissionClaimSignal { MissionIDType = mission.MissionIDTypeEnum });
        _signalBus.Fire(new TutorialSignal(GetMissionFromSO(mission.MissionIDTypeEnum)?.TutorialType ?? TutorialTypeEnum.None) { IsAfterClaim = true });
        CheckAllMissionCompleted(GetQuestDataByID(signal.QuestId)!);
    }

    private void CheckAllMissionCompleted(QuestData quest)
    {
        if (quest.Completed || !quest.MissionDataList.TrueForAll(static mission => mission.IsClaimed)) return;
        quest.Completed = true;
        _signalBus.Fire(new QuestCompletedSignal { QuestType = quest.QuestTypeEnum });
        Save(forceImmediateWrite: true);
    }

    private void QuestClaimed(QuestData quest, IReadOnlyDictionary<ResourceTypeEnum, double> reward)
    {
        if (quest is not { Completed: true, Claimed: false }) return;
        quest.Claimed = true;
        _signalBus.Fire(new QuestFinishSignal { QuestType = quest.QuestTypeEnum, Reward = reward });
        if (GetQuestSO(quest.QuestTypeEnum)?.TutorialType is { } tutorial and not TutorialTypeEnum.None)
            _signalBus.Fire(new TutorialSignal(tutorial) { IsAfterClaim = true });
        UnlockNextQuest();
        Save(forceImmediateWrite: true);
    }

    private void UnlockNextQuest()
    {
        if (GetQuestDataList().Find(static quest => !quest.Claimed) is not { } next) return;
        next.Locked = false;
        QuestReload();
    }
}
