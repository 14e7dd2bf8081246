namespace Quenvell.Game;

internal static class QuestBeginnings
{
    public static QuestData Begin(QuestSO quest) => new()
    {
        QuestTypeEnum = quest.QuestType,
        QuestID = quest.QuestID,
        Locked = quest.Locked,
        MissionDataList = [.. quest.MissionSOList.Select(mission =>
            new MissionData { MissionIDTypeEnum = mission.MissionIDTypeEnum, MissionID = mission.MissionID, Settings = mission })],
    };

    /// <summary>All quests, of which those are claimed that the settings for a new game skip.</summary>
    public static List<QuestData> ForNewGame(QuestsSO configuration, NewGameSO newGame)
    {
        var quests = configuration.QuestsSOList.ConvertAll(Begin);
        foreach (var (quest, data) in configuration.QuestsSOList.Zip(quests))
        {
            data.Claimed = newGame.ClaimedQuests.Contains(quest.QuestType);
            foreach (var mission in data.MissionDataList)
                if (data.Claimed || newGame.CompletedMissions.Contains(mission.MissionIDTypeEnum)) Claim(mission);

            data.Completed = data.MissionDataList.TrueForAll(mission => mission.IsClaimed);
            data.Locked &= !data.Claimed;
        }

        return quests;
    }

    public static void Claim(MissionData mission)
    {
        mission.CurrentTargetMissionValue = mission.Settings.TargetMissionValue;
        mission.IsCompleted = true;
        mission.IsClaimed = true;
    }
}
