namespace Quenvell.Game;

/// <summary>Whoever has begun the third quest hears of the tasks of the day.</summary>
internal sealed class TaskLessons(QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.GetMissionByType(MissionIDTypeEnum.Quest003Mission01) is { IsCompleted: true }) due.Add(TutorialTypeEnum.DailyTasksTutorial);
    }
}
