namespace Quenvell.Game;

/// <summary>
/// Whoever has solved his first equation hears of the tasks of the day, but not before the end of that quest, since its other missions bring buttons of their own.
/// </summary>
internal sealed class TaskLessons(QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.IsClaimed(QuestTypeEnum.quest_automate_introduction)) due.Add(TutorialTypeEnum.DailyTasksTutorial);
    }
}
