namespace Quenvell.Game;

public sealed class QuestMediator(QuestManager quests)
{
    public MissionData? GetMissionByType(MissionIDTypeEnum missionType) => quests.GetMissionByType(missionType);

    public bool IsCompleted(MissionIDTypeEnum mission) => quests.IsCompleted(mission);

    /// <summary>Whether the player has claimed the reward.</summary>
    public bool IsClaimed(MissionIDTypeEnum mission) => quests.IsClaimed(mission);

    /// <inheritdoc cref="IsClaimed(MissionIDTypeEnum)"/>
    public bool IsClaimed(QuestTypeEnum quest) => quests.IsClaimed(quest);

    /// <summary>Whether the quest of this step is claimed, or its missions if the step has no quest.</summary>
    public bool IsOpen(StoryStepSO step) =>
        step.IsPlanned && (step.QuestType == QuestTypeEnum.None ? step.Missions.All(IsClaimed) : IsClaimed(step.QuestType));

    /// <summary>Says what the player has to do before this step, or returns null if nothing opens it.</summary>
    public string? TellCondition(StoryStepSO step) =>
        step.QuestType != QuestTypeEnum.None ? $"You have to finished {GetQuestTitle(step.QuestType)} quest to unlock this."
        : step.IsPlanned ? $"You have to finished {string.Join(" and ", step.Missions.Select(GetMissionTitle))} mission to unlock this."
        : null;

    public string GetMissionTitle(MissionIDTypeEnum missionType) => quests.GetMissionFromSO(missionType)?.MissionTitle ?? "";

    public string GetQuestTitle(QuestTypeEnum questType) => quests.GetQuestSO(questType)?.QuestTitle ?? "";

    public QuestData? GetQuestByType(QuestTypeEnum questType) => quests.GetQuestDataByType(questType);

    /// <summary>The live list, not a copy.</summary>
    public List<QuestData> GetQuests() => quests.GetQuestDataList();
}
