namespace Quenvell.UI;

/// <summary>Shows what a star site still needs, and what its star will look like.</summary>
public sealed class StarSiteLabel : SceneComponent
{
    [Content] private readonly SiteDiegetic _starNotBuild = null!;

    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly StarSites _sites = null!;

    private (int Multiplier, int Delivered)? _due;

    public bool IsShown { get => _starNotBuild.Object.Active; set => _starNotBuild.Object.Active = value; }

    /// <summary>Must be called before another site is shown.</summary>
    public void Forget() => _due = null;

    /// <param name="multiplier">The factor by which stars now cost more than usual.</param>
    public void Show(StructureData site, int multiplier)
    {
        var delivered = CollectionUtils.Sum(site.Resources);
        var due = (multiplier, delivered);
        if (due == _due) return;
        _due = due;
        _starNotBuild.Show(
            _structures.GetBlueprint(site.StructureType).StructureName, _sites.GetMissing(site, multiplier), warns: delivered > 0, tellsOwned: true);
    }
}
