/*
 * Creates the saved state of quests from their configuration and fits an older saved state to it.
 * A new game goes through ForNewGame, which begins each quest and then claims what the settings
 * skip, while Continue changes a loaded quest in place. Both attach the configuration to a mission
 * as Settings, which Claim reads, so Claim must come after them.
 */
namespace Quenvell.Game;

internal static class QuestBeginnings
{
    public static QuestData Begin(QuestSO quest) => new()
    {
        QuestTypeEnum = quest.QuestType,
        QuestID = quest.QuestID,
        Locked = quest.Locked,
        MissionDataList = quest.MissionSOList.ConvertAll(Begin),
    };

    /// <summary>Fits a saved quest to its configuration. Only the ids must be intact.</summary>
    public static void Continue(QuestSO quest, QuestData saved)
    {
        saved.QuestTypeEnum = quest.QuestType;
        foreach (var (place, settings) in quest.MissionSOList.Index())
        {
            // Matched by id and not by position, so that missions can change places in the
            // configuration without losing their progress.
            if (saved.MissionDataList.Find(mission => mission.MissionID == settings.MissionID) is { } mission)
            {
                mission.MissionIDTypeEnum = settings.MissionIDTypeEnum;
                mission.Settings = settings;
                // A mission may take more than when it was completed.
                if (mission.IsCompleted) mission.CurrentTargetMissionValue = settings.TargetMissionValue;
            }
            else if (!saved.Completed)
            {
                // Min keeps the index valid in a shorter saved list: a mission at place 4 goes to
                // index 2 of a list of 2.
                saved.MissionDataList.Insert(Math.Min(place, saved.MissionDataList.Count), Begin(settings));
            }
        }
    }

    /// <summary>All quests, of which those are claimed that the settings for a new game skip.</summary>
    public static List<QuestData> ForNewGame(QuestsSO configuration, NewGameSO newGame)
    {
        var quests = configuration.QuestsSOList.ConvertAll(Begin);
        foreach (var (quest, data) in configuration.QuestsSOList.Zip(quests))
        {
            data.Claimed = newGame.ClaimedQuests.Contains(quest.QuestType);
            foreach (var mission in data.MissionDataList)
                if (data.Claimed || newGame.CompletedMissions.Contains(mission.MissionIDTypeEnum)) Claim(mission);

            // A quest whose missions were all skipped one by one is completed but not claimed, so
            // its own reward still waits.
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

    private static MissionData Begin(MissionSO mission) =>
        new() { MissionIDTypeEnum = mission.MissionIDTypeEnum, MissionID = mission.MissionID, Settings = mission };
}
