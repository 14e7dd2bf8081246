namespace Quenvell.UI;

/// <summary>Knows where the HUD shows each balance, for effects that fly there, and which gains it doesn't show yet.</summary>
public sealed class HudBalances(UIManager uiManager, WalletNews news)
{
    private readonly Dictionary<ResourceTypeEnum, TextResourcesView> _balances = [];
    private readonly Dictionary<ResourceTypeEnum, (Widget Button, string Place, Action Refresh)> _buttons = [];
    private readonly Dictionary<ResourceTypeEnum, double> _held = [];
    private IReadOnlyDictionary<ResourceTypeEnum, int> _withheld = new Dictionary<ResourceTypeEnum, int>();

    /// <summary>Returns the balance of a resource. Null if the HUD has none, or while the HUD is hidden.</summary>
    public Widget? Find(ResourceTypeEnum resource) => _balances.GetValueOrDefault(resource)?.Reveal() is { ActiveInTree: true } place ? place : null;

    /// <summary>Returns whether the HUD has a balance for the resource.</summary>
    public bool Shows(ResourceTypeEnum resource) => _balances.ContainsKey(resource);

    /// <summary>
    /// Returns the balance of a resource or the button that uses it, or the button of all resources if there is neither. Null while the HUD is hidden.
    /// </summary>
    public Widget? FindOrAll(ResourceTypeEnum resource) =>
        Find(resource) ?? FindButton(resource) ?? (uiManager.GetUIReference(UITypeEnum.ResourcesButton) is Widget { ActiveInTree: true } all ? all : null);

    /// <summary>Tells the player where they find a resource.</summary>
    public string TellPlace(ResourceTypeEnum resource) =>
        Shows(resource) ? "In your balance above" : _buttons.TryGetValue(resource, out var user) ? user.Place : "In your inventory";

    /// <param name="button">The button that uses the resource.</param>
    /// <param name="place">Tells the player where the button is.</param>
    /// <param name="refresh">Shows the button if the player has just got the first one.</param>
    public void AddButton(ResourceTypeEnum resource, Widget button, string place, Action refresh) =>
        _buttons[resource] = (button, place, refresh);

    /// <summary>
    /// Hides gains that the wallet already contains, until the player claims them. No balance sinks in the meantime, even if empty fields refill themselves: a
    /// returning player shouldn't see their money vanish first.
    /// </summary>
    public void Withhold(IReadOnlyDictionary<ResourceTypeEnum, int> gains)
    {
        Release();
        _withheld = gains;
        foreach (var balance in _balances.Values) _held[balance.Resource] = balance.Settle();
    }

    /// <summary>Lets the balances rise to the real contents of the wallet.</summary>
    public void Release()
    {
        foreach (var resource in _withheld.Keys.Union(_held.Keys)) news.Note(resource);
        _held.Clear();
        _withheld = new Dictionary<ResourceTypeEnum, int>();
    }

    /// <summary>Returns the amount that the HUD shows for a balance.</summary>
    internal double Shown(UpdateResourceViewsSignal balance)
    {
        var shown = Math.Max(_held.GetValueOrDefault(balance.ResourceType), balance.ResourceValue - _withheld.GetValueOrDefault(balance.ResourceType));
        if (_held.ContainsKey(balance.ResourceType)) _held[balance.ResourceType] = shown; // Further gains are added to the amount that is shown.
        return shown;
    }

    internal void Add(TextResourcesView balance) => _balances[balance.Resource] = balance;

    private Widget? FindButton(ResourceTypeEnum resource)
    {
        if (!_buttons.TryGetValue(resource, out var user)) return null;
        user.Refresh();
        if (!user.Button.ActiveInTree) return null;
        user.Button.RebuildNow(); // A new button has no place yet.
        return user.Button;
    }
}
