namespace Quenvell.UI;

/// <summary>Knows where effects that carry a resource fly: to its balance, or to the button of all resources.</summary>
public sealed class HudBalances(UIManager uiManager)
{
    /// <summary>Null while the HUD is hidden.</summary>
    public Widget? Find(ResourceTypeEnum resource)
    {
        var target = uiManager.GetUIReference(resource switch
        {
            ResourceTypeEnum.Quark => UITypeEnum.QuarkResources,
            ResourceTypeEnum.Nucleon => UITypeEnum.NucleonResources,
            ResourceTypeEnum.Tachyon => UITypeEnum.TachyonCounter,
            ResourceTypeEnum.StarCore => UITypeEnum.StarCoreCounter,
            _ => UITypeEnum.ResourcesButton,
        }) as Widget;
        target?.Get<TextResourcesView>()?.Reveal();
        return target is { ActiveInTree: true } ? target : null;
    }
}
