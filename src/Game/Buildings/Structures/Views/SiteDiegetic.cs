namespace Quenvell.UI;

/// <summary>
/// Shows what a building site still needs, and how long the player has to wait for it. If they have everything, it says that the site takes the price as soon
/// as they stop. The site takes resources only from the wallet, so the player is told to unload if they carry what is missing.
/// </summary>
public sealed class SiteDiegetic : SceneComponent
{
    private const double SecondsBetweenEstimates = 10;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Widget _details = null!;
    [Content] private readonly Label _remark = null!;
    [Content] private readonly ItemList _missing = null!;
    [Content] private readonly Label _offer = null!;
    [Content] private readonly Label _unload = null!;
    [Content] private readonly Label _wait = null!;
    [Content] private readonly Label _shortcut = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly PlayerStorageManager _storage = null!;
    [Service] private readonly PriceOutlook _outlook = null!;
    [Service] private readonly GameTime _time = null!;

    private IReadOnlyDictionary<ResourceTypeEnum, int> _shown = new Dictionary<ResourceTypeEnum, int>();
    private KeyValuePair<ResourceTypeEnum, int>[] _wanted = [];
    private double _next;

    /// <summary>Whether only the title is shown.</summary>
    public bool IsBrief { set => _details.Active = !value; }

    /// <param name="missing">The amounts that the site still needs.</param>
    /// <param name="warns">Whether resources that the player has run out of are red.</param>
    /// <param name="remark">What the building will do, or how the player can tell the site from others.</param>
    /// <param name="tellsOwned">Whether the amounts that the player owns are shown too.</param>
    public void Show(string title, IReadOnlyDictionary<ResourceTypeEnum, int> missing, bool warns = false, string remark = "", bool tellsOwned = false)
    {
        _remark.Text = remark;
        _remark.Active = remark.Length > 0;
        _title.Text = title;
        _shown = missing;
        _next = 0;
        _wanted = [.. missing.Where(static amount => amount.Value > 0)];
        _missing.Show<MissingResource, KeyValuePair<ResourceTypeEnum, int>>([.. missing], (row, amount) =>
        {
            row.Warns = warns;
            row.TellsOwned = tellsOwned;
            row.Show(amount.Key, amount.Value);
        });
    }

    protected override void Updated()
    {
        var (isPaid, isCarried, isCovered) = (false, false, _shown.Count > 0);
        foreach (var (resource, due) in _wanted)
        {
            var owned = _wallet.ReturnResourceValue(resource);
            isPaid |= owned >= 1;
            isCovered &= owned >= due;
            var load = _storage.GainAtHome(resource);
            isCarried |= load > 0 && (_storage.IsNearlyFull || load >= due);
        }

        _offer.Active = isCovered;
        _offer.Text = _wanted.Length > 0 ? "Land here to build it" : "Paid";
        _unload.Active = isCarried && !isPaid;
        if (_time.Elapsed < _next) return;
        _next = _time.Elapsed + SecondsBetweenEstimates;
        (_wait.Text, _shortcut.Text) = (_outlook.TellWait(_shown), _outlook.TellShortcut(_shown));
        (_wait.Active, _shortcut.Active) = (_wait.Text.Length > 0, _shortcut.Text.Length > 0);
    }
}
