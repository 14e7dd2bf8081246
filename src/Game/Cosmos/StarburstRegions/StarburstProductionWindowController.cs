/*
 * Builds the sections of the production window for one black hole, whose id is read when the
 * window is enabled and then used for the lookups. The region shares its id with that black hole,
 * so one id finds both.
 */
namespace Quenvell.UI;

/// <summary>Shows the production of the region around the current black hole, and of everything that circles its stars.</summary>
public sealed class StarburstProductionWindowController : ProductionWindowController
{
    [Service] private readonly StarburstRegionManager _regions = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly StarMediator _stars = null!;

    private string? _uid;

    protected override void Enabled()
    {
        // Set before the base method runs, so that anything it asks of the methods below already
        // gets the current black hole.
        _uid = _blackHoles.GetCurrentBlackHole()?.UID;
        base.Enabled();
    }

    protected override bool IsShown(PlanetData planet) => _stars.IsAround(_uid!, planet);

    protected override IEnumerable<ProductionSection> FindSections(bool areNeeds)
    {
        if (_uid is null) return [];
        // Empty until the black hole has grown, as GetCycles leaves out regions in earlier states.
        var region = _regions.GetCycles().Where(cycle => cycle.UID == _uid).ToList();
        var own = new ProductionSection(areNeeds ? "Starburst Requirements" : "Starburst production", _regions, region);
        var civilizations = FindCivilizations(areNeeds);
        return areNeeds ? [.. civilizations, own] : [own, .. civilizations, .. FindPlanets()];
    }
}
