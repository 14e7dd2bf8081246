namespace Quenvell.UI;

/// <summary>Takes the player to another town with wishes that are worth granting.</summary>
public sealed class NextTownButton : WidgetComponent<Button>
{
    [Service] private readonly GoodDeliveries _deliveries = null!;
    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly WayToPlanet _way = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private PlanetData? _next;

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
