namespace Quenvell.UI;

/// <summary>Lets the player see what his first star has left, when he is sent to look for it.</summary>
internal sealed class OpenAtElements(DevicePreferences preferences) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => TutorialStepCustomActionTypeEnum.OpenResourcesAtElements;

    public void Run(TutorialStepSO step) => preferences.SetInt(ResourceContainerWindow.SelectedResourceWindowTab, ResourceContainerWindow.ElementsTab);
}
