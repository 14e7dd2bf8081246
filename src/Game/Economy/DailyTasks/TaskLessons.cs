namespace Quenvell.Game;

/// <summary>Whoever has solved his first equation, and has his reward for it, hears of the tasks of the day.</summary>
internal sealed class TaskLessons(QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.IsClaimed(MissionIDTypeEnum.Quest003Mission01)) due.Add(TutorialTypeEnum.DailyTasksTutorial);
    }
}
