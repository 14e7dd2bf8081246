namespace Quenvell.Game;

/// <summary>The player is shown where the memory game can be built, in the layer where it stands.</summary>
internal sealed class MemoryGameTutorials(QuestMediator quests, GameECSViewsManager views) : ITutorialReason
{
    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        var isOpen = quests.GetQuestByType(QuestTypeEnum.quest_healing) is { Claimed: true };
        if (isOpen && views.CurrentLayerType == LayerTypeEnum.Atom) yield return TutorialTypeEnum.ShowMemoryGamePrebuildTutorial;
    }
}
