namespace Quenvell.Game;

/// <summary>Whoever has solved his first equation, and has his reward for it, hears of the tasks of the day.</summary>
internal sealed class TaskLessons(QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.GetMissionByType(MissionIDTypeEnum.Quest003Mission01) is { IsClaimed: true }) due.Add(TutorialTypeEnum.DailyTasksTutorial);
    }
}
