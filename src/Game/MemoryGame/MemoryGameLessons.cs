namespace Quenvell.MemoryGame;

/// <summary>The player is shown where the memory floor is, also if it was built before he could see it.</summary>
internal sealed class MemoryGameLessons(QuestMediator questMediator, GameECSViewsManager views) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (views.CurrentLayerType == LayerTypeEnum.Atom && questMediator.IsClaimed(QuestTypeEnum.quest_healing))
            due.Add(TutorialTypeEnum.ShowMemoryGamePrebuildTutorial);
    }
}
