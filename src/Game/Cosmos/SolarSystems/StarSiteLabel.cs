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

    private Glide _hydrogen;
    private Glide _helium;

    public bool IsShown { set => _starNotBuild.Active = value; }

    /// <summary>Must be called before another site is shown.</summary>
    public void Forget() => (_hydrogen, _helium) = (default, default);

    /// <param name="multiplier">The factor by which stars now cost more than usual.</param>
    public void Show(StructureData site, int multiplier)
    {
        var due = _sites.GetMissing(site, multiplier);
        _starNameNotBuild.Text = _structures.GetBlueprint(site.StructureType).StructureName;
        _firstResourceToBuild.Text = Count(ref _hydrogen, due.GetValueOrDefault(ResourceTypeEnum.Hydrogen));
        _secondResourceToBuild.Text = Count(ref _helium, due.GetValueOrDefault(ResourceTypeEnum.Helium));
    }

    private string Count(ref Glide shown, int due) => NumberUtils.ToShortScale((int)shown.Towards(due, _time.Elapsed, SecondsToCount, Ease.Linear));
}
