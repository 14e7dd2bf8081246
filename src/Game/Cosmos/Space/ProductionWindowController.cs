namespace Quenvell.UI;

/// <summary>Shows what planets and civilizations bring each cycle, the soonest first, and in its other part what civilizations need for it.</summary>
public abstract class ProductionWindowController : SceneComponent
{
    private const int Needed = 1;

    [Content] private readonly TabBar _tabs = null!;
    [Content] private readonly ItemList _sections = null!;
    [Content] private readonly Widget _nothing = null!;

    private PlanetManager _planets = null!;
    private CivilizationManager _civilizations = null!;
    private TimeManager _timers = null!;
    private bool _isOld;

    public void Init(PlanetManager planets, CivilizationManager civilizations, TimeManager timers) =>
        (_planets, _civilizations, _timers) = (planets, civilizations, timers);

    protected override void Created() => _tabs.Changed += _ => Show();

    protected override void Enabled() => _tabs.Select(0);

    /// <summary>When a cycle has ended, another one is the next.</summary>
    protected override void Updated()
    {
        if (_isOld) Show();
    }

    protected abstract bool IsShown(PlanetData planet);

    /// <summary>Shows above the planets what a region of stars brings or needs, if the window has one.</summary>
    protected virtual bool ShowRegion(bool isNeeded) => false;

    protected void Refresh() => _isOld = true;

    private void Show()
    {
        _isOld = false;
        var planets = _planets.GetDataFromSave().FindAll(IsShown);
        var producers = new List<Producer>();
        if (_tabs.Selected != Needed) producers.AddRange(planets.Select(Of).OfType<Producer>().OrderBy(SecondsLeft));
        producers.AddRange(planets.Select(OfCivilization).OfType<Producer>().OrderBy(SecondsLeft));
        _nothing.Active = !ShowRegion(_tabs.Selected == Needed) && producers.Count == 0;
        _sections.Show<Section, Producer>(producers, (section, producer) =>
        {
            var portrait = section.Object.Get<PlanetPortrait>()!;
            (portrait.Planet, portrait.Settlement) = (producer.Planet.StructureType, producer.Settlement);
            portrait.Lamps = producer.Settlement == CivilizationTypeEnum.None ? 0 : 1;
            section.Show(producer.Title, _planets.GetFullName(producer.Planet));
            section.Rows.Show<ProductionRow, KeyValuePair<ResourceTypeEnum, int>>([.. producer.Resources], (row, resource) =>
            {
                row.Show(resource.Key, resource.Value, producer.Planet.UID, producer.Timer);
                row.Completed = Refresh;
            });
        });
    }

    /// <summary>Who waits for resources comes last.</summary>
    private double SecondsLeft(Producer producer) =>
        _timers.RequestTimestampEnd(producer.Planet.UID, producer.Timer) is >= 0 and var end ? end : double.PositiveInfinity;

    private Producer? Of(PlanetData planet) => planet.CurrentPlanetState == PlanetStateEnum.Production && _planets.GetCategory(planet) is { } category
        ? new Producer(planet, _planets.GetTitle(planet), category.ResourcesProduction, _planets.CycleTimer)
        : null;

    private Producer? OfCivilization(PlanetData planet)
    {
        if (_civilizations.GetDataFromSave(planet.UID) is not { } civilization || _civilizations.GetLevel(civilization) is not { } level) return null;
        return _tabs.Selected == Needed
            ? new Producer(planet, "Civilization Requirements", level.ResourcesRequired, _civilizations.CycleTimer, civilization.CivilizationType)
            : new Producer(planet, "Civilization Production", level.ResourcesProduction, _civilizations.CycleTimer, civilization.CivilizationType);
    }

    private sealed record Producer(
        PlanetData Planet, string Title, Dictionary<ResourceTypeEnum, int> Resources, CompletedActionTypeEnum Timer,
        CivilizationTypeEnum Settlement = CivilizationTypeEnum.None);
}
