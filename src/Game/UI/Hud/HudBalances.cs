namespace Quenvell.UI;

/// <summary>Where the HUD shows which balance, for what flies there.</summary>
public sealed class HudBalances(UIManager uiManager)
{
    private readonly Dictionary<ResourceTypeEnum, TextResourcesView> _balances = [];

    /// <summary>Null where the HUD does not show the resource by itself, and while the HUD is hidden.</summary>
    public Widget? Find(ResourceTypeEnum resource) => _balances.GetValueOrDefault(resource)?.Reveal() is { ActiveInTree: true } place ? place : null;

    /// <summary>Its balance or else the button of all resources. Null while the HUD is hidden.</summary>
    public Widget? FindOrAll(ResourceTypeEnum resource) =>
        Find(resource) ?? (uiManager.GetUIReference(UITypeEnum.ResourcesButton) is Widget { ActiveInTree: true } all ? all : null);

    internal void Add(TextResourcesView balance) => _balances[balance.Resource] = balance;
}
