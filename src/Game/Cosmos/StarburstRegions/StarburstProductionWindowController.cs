namespace Quenvell.UI;

/// <summary>Shows the production of the region around the current black hole, and of all planets around its stars.</summary>
public sealed class StarburstProductionWindowController : ProductionWindowController
{
    [Content] private readonly Label _note = null!;
    [Content] private readonly Section _region = null!;

    [Service] private readonly StarburstRegionManager _regions = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly StarMediator _stars = null!;

    private StarburstRegionData? _shown;

    protected override bool HasCivilizationsFirst => true;

    protected override void Enabled()
    {
        _shown = _blackHoles.GetCurrentBlackHole() is { } blackHole ? _regions.GetDataFromSave(blackHole.UID) : null;
        var hasStars = _stars.GetDataFromSave().Exists(star => star.BlackHoleUID == _shown?.UID);
        _note.Text = hasStars ? "The region, and everything that circles its stars" : "The region by itself: it has swallowed all its stars";
        base.Enabled();
    }

    protected override bool IsShown(PlanetData planet) => _shown is not null && _stars.IsAround(_shown.UID, planet);

    protected override bool ShowRegion(bool isNeeded)
    {
        var cycle = _regions.GetCycles().FirstOrDefault(cycle => cycle.UID == _shown?.UID);
        _region.Object.Active = cycle is not null;
        if (cycle is null) return false;
        var portrait = _region.Object.Get<StarburstRegionPortrait>()!;
        portrait.Region = _shown!.StructureType;
        portrait.Home = _shown.WorldPosition;
        _region.Show(isNeeded ? "Starburst Requirements" : "Starburst production");
        ShowRows(_region, _regions, cycle);
        return true;
    }
}
