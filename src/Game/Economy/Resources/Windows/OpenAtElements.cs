namespace Quenvell.UI;

/// <summary>Makes the inventory open at the elements, when a lesson sends the player there to see what their first star has left.</summary>
internal sealed class OpenAtElements(DevicePreferences preferences) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => TutorialStepCustomActionTypeEnum.OpenResourcesAtElements;

    public void Run(TutorialStepSO step) => preferences.SetInt(ResourceContainerWindow.SelectedResourceWindowTab, ResourceContainerWindow.ElementsTab);
}
