namespace Quenvell.UI;

/// <summary>What a building site still needs, and how long that takes.</summary>
public sealed class SiteDiegetic : SceneComponent
{
    private const double SecondsBetweenEstimates = 10;

    [Content] private readonly Label _title = null!;
    [Content] private readonly ItemList _missing = null!;
    [Content] private readonly Label _wait = null!;

    private SiteSupplies _supplies = null!;
    private GameTime _time = null!;
    private IReadOnlyDictionary<ResourceTypeEnum, int> _shown = new Dictionary<ResourceTypeEnum, int>();
    private double _next;

    internal void Init(SiteSupplies supplies, GameTime time) => (_supplies, _time) = (supplies, time);

    public void Show(string title, IReadOnlyDictionary<ResourceTypeEnum, int> missing)
    {
        (_title.Text, _shown, _next) = (title, missing, 0);
        _missing.Show<MissingResource, KeyValuePair<ResourceTypeEnum, int>>([.. missing], static (row, amount) => row.Show(amount.Key, amount.Value));
    }

    protected override void Updated()
    {
        if (_time.Elapsed < _next) return;
        _next = _time.Elapsed + SecondsBetweenEstimates;
        _wait.Text = _supplies.TellWait(_shown);
        _wait.Active = _wait.Text.Length > 0;
    }
}
