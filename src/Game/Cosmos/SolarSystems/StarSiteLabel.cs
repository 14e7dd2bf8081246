namespace Quenvell.UI;

/// <summary>Shows the name of a star site, and the hydrogen and helium that it still needs.</summary>
public sealed class StarSiteLabel : SceneComponent
{
    private const float SecondsToCount = 1;

    [Content] private readonly Widget _starNotBuild = null!;
    [Content] private readonly Label _starNameNotBuild = null!;
    [Content] private readonly Label _firstResourceToBuild = null!;
    [Content] private readonly Label _secondResourceToBuild = null!;

    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly StarSites _sites = null!;
    [Service] private readonly GameTime _time = null!;

    private (Glide Amount, int Shown) _hydrogen;
    private (Glide Amount, int Shown) _helium;

    public bool IsShown { set => _starNotBuild.Active = value; }

    /// <summary>Must be called before another site is shown.</summary>
    public void Forget() => _hydrogen = _helium = (default, -1);

    /// <param name="multiplier">The factor by which stars now cost more than usual.</param>
    public void Show(StructureData site, int multiplier)
    {
        _starNameNotBuild.Text = _structures.GetBlueprint(site.StructureType).StructureName;
        Count(_firstResourceToBuild, ref _hydrogen, _sites.GetMissing(site, ResourceTypeEnum.Hydrogen, multiplier));
        Count(_secondResourceToBuild, ref _helium, _sites.GetMissing(site, ResourceTypeEnum.Helium, multiplier));
    }

    private void Count(Label label, ref (Glide Amount, int Shown) count, int due)
    {
        var amount = (int)count.Amount.Towards(due, _time.Elapsed, SecondsToCount, Ease.Linear);
        if (amount == count.Shown) return;
        count.Shown = amount;
        label.Text = NumberUtils.ToShortScale(amount);
    }
}
