namespace Quenvell.Game;

/// <summary>The lesson about the daily tasks is due when the player has their third graviton. Until then the missions introduce other buttons.</summary>
internal sealed class TaskLessons(QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.IsClaimed(MissionIDTypeEnum.Quest004Mission01)) due.Add(TutorialTypeEnum.DailyTasksTutorial);
    }
}
