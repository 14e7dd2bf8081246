namespace Quenvell.UI;

/// <summary>Where the HUD shows which balance, for what flies there, and what it keeps back of them.</summary>
public sealed class HudBalances(UIManager uiManager, WalletNews news)
{
    private readonly Dictionary<ResourceTypeEnum, TextResourcesView> _balances = [];
    private readonly Dictionary<ResourceTypeEnum, double> _held = [];
    private IReadOnlyDictionary<ResourceTypeEnum, int> _withheld = new Dictionary<ResourceTypeEnum, int>();

    /// <summary>Null where the HUD does not show the resource by itself, and while the HUD is hidden.</summary>
    public Widget? Find(ResourceTypeEnum resource) => _balances.GetValueOrDefault(resource)?.Reveal() is { ActiveInTree: true } place ? place : null;

    /// <summary>Whether the HUD has a place for the resource.</summary>
    public bool Shows(ResourceTypeEnum resource) => _balances.ContainsKey(resource);

    /// <summary>Its balance or else the button of all resources. Null while the HUD is hidden.</summary>
    public Widget? FindOrAll(ResourceTypeEnum resource) =>
        Find(resource) ?? (uiManager.GetUIReference(UITypeEnum.ResourcesButton) is Widget { ActiveInTree: true } all ? all : null);

    /// <summary>
    /// Keeps back what the wallet has gained already, until the player claims it. Nothing runs down meanwhile, though fields that have run empty
    /// fill themselves: who comes back doesn't want to see his money vanish first.
    /// </summary>
    public void Withhold(IReadOnlyDictionary<ResourceTypeEnum, int> gains)
    {
        Release();
        _withheld = gains;
        foreach (var balance in _balances.Values) _held[balance.Resource] = balance.Settle();
    }

    /// <summary>Lets the balances rise to what the wallet holds.</summary>
    public void Release()
    {
        foreach (var resource in _withheld.Keys.Union(_held.Keys)) news.Note(resource);
        _held.Clear();
        _withheld = new Dictionary<ResourceTypeEnum, int>();
    }

    /// <summary>What the player is to see of a balance.</summary>
    internal double Shown(UpdateResourceViewsSignal balance)
    {
        var shown = Math.Max(_held.GetValueOrDefault(balance.ResourceType), balance.ResourceValue - _withheld.GetValueOrDefault(balance.ResourceType));
        if (_held.ContainsKey(balance.ResourceType)) _held[balance.ResourceType] = shown; // What comes home meanwhile stays as well.
        return shown;
    }

    internal void Add(TextResourcesView balance) => _balances[balance.Resource] = balance;
}
