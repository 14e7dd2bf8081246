namespace Quenvell.Game;

/// <summary>The lesson about the daily tasks is due when the player has done the first mission of the third quest.</summary>
internal sealed class TaskLessons(QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.IsCompleted(MissionIDTypeEnum.Quest003Mission01)) due.Add(TutorialTypeEnum.DailyTasksTutorial);
    }
}
