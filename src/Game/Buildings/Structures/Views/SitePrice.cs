namespace Quenvell.UI;

/// <summary>Shows what the player will pay if they fly to a building site and rest there. Hidden while nothing would be paid.</summary>
public sealed class SitePrice : SceneComponent
{
    /// <summary>The wallet and the price may have changed after this time.</summary>
    private const double SecondsBetweenLooks = 1;

    [Content] private readonly Label _caption = null!;
    [Content] private readonly ItemList _costs = null!;

    [Service] private readonly SitePrices _prices = null!;
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly GameTime _time = null!;

    private StructureData? _site;
    private double _nextLook;

    /// <summary>Whether nothing nearby says what the price is for.</summary>
    public bool NamesSite { get; set; }

    /// <summary>Can be called in every tick.</summary>
    public void Show(StructureData? site)
    {
        if (site == _site && (site is null || _time.Elapsed < _nextLook)) return;
        _site = site;
        _nextLook = _time.Elapsed + SecondsBetweenLooks;
        _costs.Show<Widget, KeyValuePair<ResourceTypeEnum, int>>(site is null ? [] : [.. _prices.FindPayment(site)], static (row, cost) =>
        {
            row.GetInChildren<ResourceIcon>()!.Resource = cost.Key;
            row.Find<Label>("Amount").Text = NumberUtils.ToShortScale(cost.Value);
        });
        Object.Active = _costs.Count > 0;
        if (site is null) return;
        var name = NamesSite ? _structures.GetBlueprint(site.StructureType).StructureName : "";
        _caption.Text = (_prices.CoversAll(site), NamesSite) switch
        {
            (true, true) => $"{name} costs",
            (true, false) => "Costs",
            (false, true) => $"{name}, part payment",
            _ => "Part payment",
        };
    }
}
