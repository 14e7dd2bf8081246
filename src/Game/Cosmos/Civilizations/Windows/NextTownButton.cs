namespace Quenvell.UI;

/// <summary>Takes the player to another town with wishes that they can grant.</summary>
public sealed class NextTownButton : WidgetComponent<Button>
{
    private TownWishes _wishes = null!;
    private PlanetManager _planets = null!;
    private WayToPlanet _way = null!;
    private SignalBus _signalBus = null!;
    private PlanetData? _next;

    public void Init(TownWishes wishes, PlanetManager planets, WayToPlanet way, SignalBus signalBus) =>
        (_wishes, _planets, _way, _signalBus) = (wishes, planets, way, signalBus);

    /// <param name="here">The town that the window shows.</param>
    public void Show(CivilizationData here)
    {
        _next = _wishes.FindAsking(here) is { } town ? _planets.GetDataFromSave(town.UID) : null;
        Object.Active = _next is not null;
    }

    protected override void Created() => Widget.Clicked += () =>
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.CivilizationDetailsWindow));
        _way.Visit(_next!);
    };
}
