namespace Quenvell.Game;

/// <summary>What others may ask about quests and missions.</summary>
public sealed class QuestMediator
{
    public Func<MissionIDTypeEnum, MissionData?>? MissionRequested { get; set; }

    public Func<QuestTypeEnum, QuestData?>? QuestRequested { get; set; }

    public Func<List<QuestData>?>? QuestsRequested { get; set; }

    public MissionData? GetMissionByType(MissionIDTypeEnum missionType) => MissionRequested?.Invoke(missionType);

    public QuestData? GetQuestByType(QuestTypeEnum questType) => QuestRequested?.Invoke(questType);

    /// <summary>The live list.</summary>
    public List<QuestData>? GetQuests() => QuestsRequested?.Invoke();

    /// <summary>The reward of a finished mission waits.</summary>
    public bool IsMissionNotClaimed() =>
        GetQuests()?.Exists(static quest =>
            quest is { Locked: false, Completed: false } && quest.MissionDataList.Exists(static mission => mission is { IsCompleted: true, IsClaimed: false })) ?? false;
}
