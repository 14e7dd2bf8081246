namespace Quenvell.UI;

/// <summary>Where the HUD shows which balance, for what flies there.</summary>
public sealed class HudBalances
{
    private readonly Dictionary<ResourceTypeEnum, TextResourcesView> _balances = [];

    /// <summary>Null where the player has none of it yet, and while the HUD is hidden.</summary>
    public Widget? Find(ResourceTypeEnum resource) => _balances.GetValueOrDefault(resource)?.Reveal() is { ActiveInTree: true } place ? place : null;

    internal void Add(TextResourcesView balance) => _balances[balance.Resource] = balance;
}
