namespace Quenvell.Game;

public sealed class QuestMediator(Lazy<QuestManager> quests)
{
    public MissionData? GetMissionByType(MissionIDTypeEnum missionType) => quests.Value.GetMissionByType(missionType);

    public bool IsCompleted(MissionIDTypeEnum mission) => quests.Value.IsCompleted(mission);

    /// <summary>Whether the player has claimed the reward.</summary>
    public bool IsClaimed(MissionIDTypeEnum mission) => quests.Value.IsClaimed(mission);

    /// <inheritdoc cref="IsClaimed(MissionIDTypeEnum)"/>
    public bool IsClaimed(QuestTypeEnum quest) => quests.Value.IsClaimed(quest);

    /// <summary>Whether the quest of this step is claimed, or its missions if the step has no quest.</summary>
    public bool IsOpen(StoryStepSO step) =>
        step.IsPlanned && (step.QuestType == QuestTypeEnum.None ? step.Missions.All(IsClaimed) : IsClaimed(step.QuestType));

    public string GetQuestTitle(QuestTypeEnum questType) => quests.Value.GetQuestSO(questType)?.QuestTitle ?? "";

    public QuestData? GetQuestByType(QuestTypeEnum questType) => quests.Value.GetQuestDataByType(questType);

    /// <summary>Whether the story has come to the quest that contains this mission.</summary>
    public bool IsReached(MissionIDTypeEnum mission)
    {
        return GetQuests().Find(quest => !quest.Claimed || Has(quest)) is { } quest && Has(quest);

        bool Has(QuestData quest) => quest.MissionDataList.Exists(data => data.MissionIDTypeEnum == mission);
    }

    /// <summary>The live list, not a copy.</summary>
    public List<QuestData> GetQuests() => quests.Value.GetQuestDataList();

    /// <inheritdoc cref="QuestManager.IsRewardWaiting"/>
    public bool IsRewardWaiting() => quests.Value.IsRewardWaiting;
}
