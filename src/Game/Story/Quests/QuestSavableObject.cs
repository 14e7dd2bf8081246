namespace Quenvell.Game;

/// <summary>Keeps the player's progress in each quest. Other services may ask before this one is initialized.</summary>
public abstract class QuestSavableObject(SaveManager saveManager, QuestsSO configuration, NewGameSO newGame)
    : SavableObject(saveManager, SaveFileEnum.Quests, SaveKeysEnum.QuestManager)
{
    [SaveField] private List<QuestData> _questDataList = [];
    private bool _isSaveInitialized;

    /// <summary>Grows with each change, so that whatever shows quests knows when to update.</summary>
    public int Changes { get; protected set; }

    public QuestSO? GetQuestSO(QuestTypeEnum questType) => configuration.QuestsSOList.Find(questType, static (quest, type) => quest.QuestType == type);

    public MissionSO? GetMissionFromSO(MissionIDTypeEnum missionType) => GetMissionByType(missionType)?.Settings;

    /// <summary>The live list, in the order of the configuration.</summary>
    public List<QuestData> GetQuestDataList()
    {
        InitializeSave();
        return _questDataList;
    }

    public QuestData? GetQuestDataByType(QuestTypeEnum questType) => GetQuestDataList().Find(questType, static (quest, type) => quest.QuestTypeEnum == type);

    public QuestData? GetQuestDataByID(string questID) => GetQuestDataList().Find(quest => quest.QuestID == questID);

    public MissionData? GetMissionDataByID(string questID, string missionID) =>
        GetQuestDataByID(questID)?.MissionDataList.Find(mission => mission.MissionID == missionID);

    public MissionData? GetMissionByType(MissionIDTypeEnum missionType)
    {
        foreach (var quest in GetQuestDataList())
        {
            if (quest.MissionDataList.Find(missionType, static (mission, type) => mission.MissionIDTypeEnum == type) is { } found) return found;
        }

        return null;
    }

    public bool IsCompleted(MissionIDTypeEnum mission) => GetMissionByType(mission) is { IsCompleted: true };

    /// <summary>Whether the player has claimed the reward.</summary>
    public bool IsClaimed(MissionIDTypeEnum mission) => GetMissionByType(mission) is { IsClaimed: true };

    /// <inheritdoc cref="IsClaimed(MissionIDTypeEnum)"/>
    public bool IsClaimed(QuestTypeEnum quest) => GetQuestDataByType(quest) is { Claimed: true };

    protected void Save(bool forceImmediateWrite)
    {
        Changes++;
        SaveFields(forceImmediateWrite);
    }

    protected void InitializeSave()
    {
        if (_isSaveInitialized) return;
        _isSaveInitialized = true;
        _questDataList = QuestBeginnings.ForNewGame(configuration, newGame);
        LoadFields();
        // This version may have more quests and missions than the one that wrote the save.
        foreach (var (place, quest) in configuration.QuestsSOList.Index())
        {
            if (GetQuestDataByID(quest.QuestID) is { } saved) QuestBeginnings.Continue(quest, saved);
            else _questDataList.Insert(Math.Min(place, _questDataList.Count), QuestBeginnings.Begin(quest));
        }

        if (_questDataList.FindIndex(static quest => !quest.Claimed) is > 0 and var next) _questDataList[next].Locked = false;
        SaveFields(forceImmediateWrite: false);
    }
}
