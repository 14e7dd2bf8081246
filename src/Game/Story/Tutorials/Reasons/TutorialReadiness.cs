namespace Quenvell.Game;

/// <summary>
/// Tells whether a lesson can be learned now. Lessons about a place need its layer, and lessons that unlock a button and point at it need that button. No
/// lesson begins while the player looks for a place to build, or while the pilot is dead.
/// </summary>
internal sealed class TutorialReadiness(
    TutorialsSO settings, UIManager interfaceParts, GameECSViewsManager views, StructurePlacement placement, PlayerManager player, UpgradesManager upgrades)
{
    public bool IsReady(TutorialTypeEnum type)
    {
        if (placement.IsRunning || !player.IsPlayerAlive) return false;
        if (!settings.Tutorials.TryGetValue(type, out var tutorial)) return true;
        if ((tutorial.Layer is { } layer && layer != views.CurrentLayerType) || !tutorial.TutorialSteps.Exists(IsNeeded)) return false;
        var opened = tutorial.TutorialSteps.Select(static step => step.FeatureToUnlock);
        return tutorial.TutorialSteps.SelectMany(static step => step.UIElements).Intersect(opened).All(part => interfaceParts.GetUIReference(part) is not null);
    }

    /// <summary>Whether the step makes sense in the current layer, and for what the player already knows.</summary>
    public bool IsNeeded(TutorialStepSO step) =>
        (step.Layer is not { } layer || layer == views.CurrentLayerType) && upgrades.GetUpgradeLevel(step.TaughtUpgrade) == 0;
}
