namespace Quenvell.UI;

/// <summary>
/// Shows what planets and civilizations produce, and on the second tab what civilizations need for it. Each kind of producer has one section, in which those
/// with the shortest wait come first.
/// </summary>
public abstract class ProductionWindowController : SceneComponent
{
    private const int Needed = 1;

    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ItemList _sections = null!;

    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly PlanetProduction _production = null!;
    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly TimeManager _timers = null!;

    private bool _isOld;

    protected virtual string TitleOfPlanets => "Planetary production overview";

    /// <summary>Whether the section of the planets is there even if none produces.</summary>
    protected virtual bool AlwaysHasPlanets => false;

    protected override void Created() => _tabs.Changed += _ => Show();

    protected override void Enabled() => _tabs.Select(0);

    /// <summary>The order changes when a cycle has ended.</summary>
    protected override void Updated()
    {
        if (_isOld) Show();
    }

    protected abstract bool IsShown(PlanetData planet);

    protected virtual IEnumerable<ProductionSection> FindSections(bool areNeeds) =>
        areNeeds ? FindCivilizations(areNeeds) : [.. FindPlanets(), .. FindCivilizations(areNeeds)];

    protected IEnumerable<ProductionSection> FindPlanets()
    {
        var cycles = Sort(_production);
        if (cycles.Count > 0 || AlwaysHasPlanets) yield return new ProductionSection(TitleOfPlanets, _production, cycles);
    }

    protected IEnumerable<ProductionSection> FindCivilizations(bool areNeeds)
    {
        var cycles = Sort(_civilizations);
        if (cycles.Count > 0) yield return new ProductionSection(areNeeds ? "Civilization Requirements" : "Civilization Production", _civilizations, cycles);
    }

    /// <summary>Returns the cycles on the shown planets. Those that wait for resources come last.</summary>
    private List<ProductionCycle> Sort(IProducers producers)
    {
        var planets = _planets.GetDataFromSave().Where(IsShown).Select(static planet => planet.UID).ToHashSet();
        return
        [
            .. producers.GetCycles().Where(cycle => planets.Contains(cycle.UID))
                .OrderBy(cycle => _timers.RequestTimestampEnd(cycle.UID, producers.CycleTimer) is >= 0 and var end ? end : double.PositiveInfinity),
        ];
    }

    private void Show()
    {
        _isOld = false;
        _sections.Show<Section, ProductionSection>([.. FindSections(_tabs.Selected == Needed)], (section, shown) =>
        {
            section.Show(shown.Title);
            section.Rows.Show<ProductionRow, (ProductionCycle Cycle, ResourceTypeEnum Resource, int Amount)>(
                [.. shown.Cycles.SelectMany(Split)], (row, line) =>
                {
                    row.Completed = () => _isOld = true;
                    row.Show(line.Resource, line.Amount, line.Cycle.UID, shown.Producers.CycleTimer);
                });
        });
    }

    /// <summary>Returns what a cycle yields, or on the second tab what it costs.</summary>
    private IEnumerable<(ProductionCycle Cycle, ResourceTypeEnum Resource, int Amount)> Split(ProductionCycle cycle) => _tabs.Selected == Needed
        ? cycle.Cost.Select(cost => (cycle, cost.Key, -cost.Value))
        : cycle.Yield.Select(made => (cycle, made.Key, made.Value));
}

public sealed record ProductionSection(string Title, IProducers Producers, IReadOnlyList<ProductionCycle> Cycles);
