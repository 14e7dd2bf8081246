namespace Quenvell.Game;

/// <summary>What the player takes: the rewards of missions, then that of their quest, which opens the next one.</summary>
public sealed partial class QuestManager
{
    /// <summary>What a quest pays besides its missions.</summary>
    public Dictionary<ResourceTypeEnum, double> GetRewardFromFirebase(QuestTypeEnum questType) => _firebaseManager.GetAmounts($"{questType}");

    /// <summary>What a mission pays besides experience, which may be nothing.</summary>
    public Dictionary<ResourceTypeEnum, int> GetMissionReward(string missionID) =>
        _firebaseManager.GetJsonObject<MissionRewardsJsonObject>(FirebaseRemoteConfigKeys.MissionRewards, static table =>
            table.MissionRewards.TrueForAll(static row => row.Resource?.Values.All(static amount => amount >= 0) ?? true))
            ?.MissionRewards.Find(row => row.Id == missionID)?.Resource ?? [];

    /// <summary>What the mission pays that waits for this equation, besides experience. Nothing if none does.</summary>
    public Dictionary<ResourceTypeEnum, int> GetRewardForEquation(string id) =>
        GetQuestDataList().SelectMany(static quest => quest.MissionDataList)
            .FirstOrDefault(mission => !mission.IsClaimed && GetMissionFromSO(mission.MissionIDTypeEnum)?.EquationID == id) is { } waiting
            ? GetMissionReward(waiting.MissionID)
            : [];

    /// <summary>First what is done and only has to be claimed. New peoples ask for star cores: those that they bring are no way to them.</summary>
    string? IWaitingRewards.FindReward(ResourceTypeEnum resource)
    {
        var paying = GetQuestDataList().Where(static quest => quest is { Locked: false, Claimed: false }).SelectMany(static quest => quest.MissionDataList)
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

    private void QuestClaimed(QuestData quest, int times)
    {
        if (quest is not { Completed: true, Claimed: false }) return;
        quest.Claimed = true;
        var reward = GetRewardFromFirebase(quest.QuestTypeEnum).ToDictionary(static part => part.Key, part => part.Value * times);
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
