namespace Quenvell.Game;

/// <summary>The player is shown where the collider can be built, in the layer where it stands.</summary>
internal sealed class HadronColliderTutorials(QuestMediator quests, GameECSViewsManager views) : ITutorialReason
{
    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        var isOpen = quests.GetMissionByType(MissionIDTypeEnum.Quest011Mission01) is { IsClaimed: true };
        if (isOpen && views.CurrentLayerType == LayerTypeEnum.Atom) yield return TutorialTypeEnum.ShowHadronColliderTutorial;
    }
}
