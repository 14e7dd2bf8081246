namespace Quenvell.Game;

/// <summary>A lesson that opens a button and points at it waits until the game has that button.</summary>
internal sealed class TutorialFeatures(TutorialsSO settings, UIManager interfaceParts)
{
    public bool AreThere(TutorialTypeEnum type)
    {
        if (!settings.Tutorials.TryGetValue(type, out var tutorial)) return true;
        var opened = tutorial.TutorialSteps.Select(static step => step.FeatureToUnlock);
        return tutorial.TutorialSteps.SelectMany(static step => step.UIElements).Intersect(opened).All(part => interfaceParts.GetUIReference(part) is not null);
    }
}
