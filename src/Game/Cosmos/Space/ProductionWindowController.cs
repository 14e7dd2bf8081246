namespace Quenvell.UI;

/// <summary>
/// Shows what planets and civilizations produce, and on the second tab what civilizations need for it. Those with the shortest wait come first.
/// </summary>
public abstract class ProductionWindowController : SceneComponent
{
    private const int Needed = 1;

    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ItemList _sections = null!;
    [Content] private readonly Label _nothing = null!;

    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly PlanetProduction _production = null!;
    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly TimeManager _timers = null!;

    private bool _isOld;

    /// <summary>Whether civilizations are listed before planets.</summary>
    protected virtual bool HasCivilizationsFirst => false;

    protected override void Created() => _tabs.Changed += _ => Show();

    protected override void Enabled() => _tabs.Select(0);

    /// <summary>The order changes when a cycle has ended.</summary>
    protected override void Updated()
    {
        if (_isOld) Show();
    }

    protected abstract bool IsShown(PlanetData planet);

    /// <summary>Shows above the planets what a starburst region produces or needs. Returns false if the window has no region.</summary>
    protected virtual bool ShowRegion(bool isNeeded) => false;

    /// <summary>Shows what a cycle yields, or on the second tab what it costs.</summary>
    protected void ShowRows(Section section, IProducers producers, ProductionCycle cycle) =>
        section.Rows.Show<ProductionRow, KeyValuePair<ResourceTypeEnum, int>>([.. _tabs.Selected == Needed ? cycle.Cost : cycle.Yield], (row, resource) =>
        {
            row.Cost = cycle.Cost;
            row.Completed = () => _isOld = true;
            row.Show(resource.Key, _tabs.Selected == Needed ? -resource.Value : resource.Value, cycle.UID, producers.CycleTimer);
        });

    private void Show()
    {
        _isOld = false;
        var planets = _planets.GetDataFromSave().FindAll(IsShown);
        var producers = new List<Producer>();
        if (_tabs.Selected != Needed) producers.AddRange(Find(_production, planets, _planets.GetTitle));
        var place = HasCivilizationsFirst ? 0 : producers.Count;
        producers.InsertRange(place, Find(_civilizations, planets, _ => _tabs.Selected == Needed ? "Civilization Requirements" : "Civilization Production"));
        _nothing.Text = _tabs.Selected == Needed ? "There are no peoples here yet" : TellNext(planets);
        _nothing.Active = !ShowRegion(_tabs.Selected == Needed) && producers.Count == 0;
        _sections.Show<Section, Producer>(producers, (section, producer) =>
        {
            var portrait = section.Object.Get<PlanetPortrait>()!;
            var settlers = producer.Manager == _civilizations ? _civilizations.GetDataFromSave(producer.Planet.UID) : null;
            portrait.Show(producer.Planet);
            portrait.Settlement = settlers?.CivilizationType ?? CivilizationTypeEnum.None;
            section.Show(producer.Title, _planets.GetFullName(producer.Planet));
            ShowRows(section, producer.Manager, producer.Cycle);
        });
    }

    private string TellNext(List<PlanetData> planets) =>
        planets.Where(static planet => planet.CurrentPlanetState == PlanetStateEnum.Build).Select(_planets.WaitFor)
            .MinBy(static wait => wait.CountSeconds())?.Tell() ?? "Nothing yet";

    /// <summary>Sorts the producers by the end of their cycles. Those that wait for resources come last.</summary>
    private IEnumerable<Producer> Find(IProducers manager, List<PlanetData> planets, Func<PlanetData, string> titleOf) => planets
        .Join(
            manager.GetCycles(), static planet => planet.UID, static cycle => cycle.UID,
            (planet, cycle) => new Producer(planet, titleOf(planet), manager, cycle))
        .OrderBy(producer => _timers.RequestTimestampEnd(producer.Cycle.UID, manager.CycleTimer) is >= 0 and var end ? end : double.PositiveInfinity);

    private sealed record Producer(PlanetData Planet, string Title, IProducers Manager, ProductionCycle Cycle);
}
