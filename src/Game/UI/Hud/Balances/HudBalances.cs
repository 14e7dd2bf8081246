namespace Quenvell.UI;

/// <summary>Knows where the HUD shows each balance, for effects that fly there.</summary>
public sealed class HudBalances(UIManager uiManager)
{
    private readonly Dictionary<ResourceTypeEnum, TextResourcesView> _balances = [];

    /// <summary>Returns the balance of a resource, or the button of all resources if it has none. Null while the HUD is hidden.</summary>
    public Widget? Find(ResourceTypeEnum resource) =>
        _balances.GetValueOrDefault(resource)?.Reveal() is { ActiveInTree: true } balance ? balance
            : uiManager.GetUIReference(UITypeEnum.ResourcesButton) is Widget { ActiveInTree: true } all ? all
            : null;

    internal void Add(TextResourcesView balance) => _balances[balance.Resource] = balance;
}
