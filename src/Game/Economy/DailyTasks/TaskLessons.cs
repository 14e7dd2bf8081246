namespace Quenvell.Game;

/// <summary>
/// Whoever has solved his first equation hears of the tasks of the day, but not before he has his third graviton: until then the missions bring buttons of
/// their own.
/// </summary>
internal sealed class TaskLessons(QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.IsClaimed(MissionIDTypeEnum.Quest004Mission01)) due.Add(TutorialTypeEnum.DailyTasksTutorial);
    }
}
