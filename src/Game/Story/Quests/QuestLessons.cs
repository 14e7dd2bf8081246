namespace Quenvell.Game;

/// <summary>The lesson of a mission or quest is due once its reward was claimed, until the player has done the lesson.</summary>
internal sealed class QuestLessons(QuestsSO configuration, QuestManager quests) : ITutorialReason
{
    private readonly (MissionIDTypeEnum Mission, TutorialTypeEnum Lesson)[] _ofMissions =
    [
        .. configuration.QuestsSOList.SelectMany(static quest => quest.MissionSOList)
            .Where(static mission => mission.TutorialType != TutorialTypeEnum.None).Select(static mission => (mission.MissionIDTypeEnum, mission.TutorialType)),
    ];

    private readonly (QuestTypeEnum Quest, TutorialTypeEnum Lesson)[] _ofQuests =
        [.. configuration.QuestsSOList.Where(static quest => quest.TutorialType != TutorialTypeEnum.None)
            .Select(static quest => (quest.QuestType, quest.TutorialType))];

    public void FindDue(List<TutorialTypeEnum> due)
    {
        foreach (var (mission, lesson) in _ofMissions) if (quests.IsClaimed(mission)) due.Add(lesson);
        foreach (var (quest, lesson) in _ofQuests) if (quests.IsClaimed(quest)) due.Add(lesson);
    }
}
