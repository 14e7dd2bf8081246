namespace Quenvell.UI;

/// <summary>Labels a star or a star site.</summary>
public sealed class SimplifiedSolarSystemDiegeticController : WidgetComponent
{
    private const float BelowSite = 2.3f * SolarSystemSitePainter.Radius;

    private const float BelowStar = 115;

    /// <summary>Remnants are small, and their first planet passes close below them.</summary>
    private const float BelowRemnant = 58;

    [Content] private readonly Widget _starBuild = null!;

    [Service] private readonly StarMediator _stars = null!;

    private StarLabel _star = null!;
    private StarSiteLabel _site = null!;
    private StructureData _structure = null!;

    public void InitDiegetic(StructureData structure)
    {
        _structure = structure;
        _site.Forget();
        _star.Forget();
    }

    /// <summary>Must be called each tick.</summary>
    /// <param name="multiplier">The factor by which stars now cost more than usual.</param>
    public void Refresh(int multiplier)
    {
        var star = _stars.GetDataFromSave(_structure.UID);
        _site.IsShown = !_structure.IsFinished;
        _starBuild.Active = star is not null;
        Object.Get<Pin>()!.Point = _structure.WorldPosition + StructurePlace.Before(
            star is null ? BelowSite : star.SupernovaRemnantType == StructureTypeEnum.None ? BelowStar : BelowRemnant);
        if (star is null) _site.Show(_structure, multiplier);
        else _star.Show(star);
    }

    protected override void Created() => (_star, _site) = (Object.Get<StarLabel>()!, Object.Get<StarSiteLabel>()!);
}
