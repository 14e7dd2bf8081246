namespace Quenvell.UI;

/// <summary>Takes the player to another town with wishes that are worth granting.</summary>
public sealed class NextTownButton : WidgetComponent<Button>
{
    private GoodDeliveries _deliveries = null!;
    private PlanetManager _planets = null!;
    private WayToPlanet _way = null!;
    private SignalBus _signalBus = null!;
    private PlanetData? _next;

    public void Init(GoodDeliveries deliveries, PlanetManager planets, WayToPlanet way, SignalBus signalBus) =>
        (_deliveries, _planets, _way, _signalBus) = (deliveries, planets, way, signalBus);

    /// <param name="here">The town that the window shows.</param>
    public void Show(CivilizationData here)
    {
        _next = _deliveries.FindNext(here) is { } town ? _planets.GetDataFromSave(town.UID) : null;
        Object.Active = _next is not null;
    }

    protected override void Created() => Widget.Clicked += () =>
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.CivilizationDetailsWindow));
        _way.Visit(_next!, isBetweenWindows: true);
    };
}
