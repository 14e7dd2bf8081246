namespace Quenvell.Game;

/// <summary>
/// Tells whether a lesson can be learned now. Lessons about a place need its layer, and lessons that unlock a button and point at it need that button. No
/// lesson begins while the player looks for a place to build or claims rewards.
/// </summary>
internal sealed class TutorialReadiness(
    TutorialsSO settings, UIManager interfaceParts, GameECSViewsManager views, IEnumerable<TutorialButton> buttons, QuestMediator quests,
    DialogueManager dialogues, WindowsModel windows, StructurePlacement placement)
{
    /// <summary>Whether the player is claiming one reward after another, which no lesson should interrupt.</summary>
    private bool IsTakingRewards => windows.GetWindow(WindowTypeEnum.QuestWindow) is { IsOpen: true } && quests.IsRewardWaiting();

    public bool IsReady(TutorialTypeEnum type)
    {
        if (IsTakingRewards || placement.IsRunning) return false;
        if (!settings.Tutorials.TryGetValue(type, out var tutorial)) return true;
        if ((tutorial.Layer is { } layer && layer != views.CurrentLayerType) || !tutorial.TutorialSteps.Exists(IsHere)) return false;
        if (tutorial.About != UITypeEnum.None && interfaceParts.GetUIReference(tutorial.About) is not { Active: true }) return false;
        var opened = tutorial.TutorialSteps.Select(static step => step.FeatureToUnlock);
        return tutorial.TutorialSteps.SelectMany(static step => step.UIElements).Intersect(opened).All(part => interfaceParts.GetUIReference(part) is not null);
    }

    public bool MakesSense(TutorialStepSO step) => IsHere(step)
        && !buttons.Any(button => button.Type == step.Teaches && button.IsKnown())
        && !dialogues.IsDone(step.TaughtDialogue)
        && !quests.IsCompleted(step.TaughtMission);

    private bool IsHere(TutorialStepSO step) => step.Layer is not { } layer || layer == views.CurrentLayerType;
}
