namespace Quenvell.Game;

/// <summary>Whether a lesson can be learned now. One that shows a place belongs to its layer, and one that opens a button and points at it waits for that button.</summary>
internal sealed class TutorialReadiness(TutorialsSO settings, UIManager interfaceParts, GameECSViewsManager views)
{
    public bool IsReady(TutorialTypeEnum type)
    {
        if (!settings.Tutorials.TryGetValue(type, out var tutorial)) return true;
        if (tutorial.Layer is { } layer && layer != views.CurrentLayerType) return false;
        var opened = tutorial.TutorialSteps.Select(static step => step.FeatureToUnlock);
        return tutorial.TutorialSteps.SelectMany(static step => step.UIElements).Intersect(opened).All(part => interfaceParts.GetUIReference(part) is not null);
    }
}
