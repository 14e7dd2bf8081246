namespace Quenvell.MemoryGame;

/// <summary>Shows the player where the memory floor is, in the atom layer and after the healing quest.</summary>
internal sealed class MemoryGameLessons(QuestMediator quests, GameECSViewsManager views) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (views.CurrentLayerType == LayerTypeEnum.Atom && quests.IsClaimed(QuestTypeEnum.quest_healing))
            due.Add(TutorialTypeEnum.ShowMemoryGamePrebuildTutorial);
    }
}
