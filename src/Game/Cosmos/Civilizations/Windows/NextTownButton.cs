namespace Quenvell.UI;

/// <summary>Takes the player from a town that has all that he can give it to another one that waits for something.</summary>
public sealed class NextTownButton : SceneComponent
{
    private TownWishes _wishes = null!;
    private PlanetManager _planets = null!;
    private WayToPlanet _way = null!;
    private SignalBus _signalBus = null!;
    private PlanetData? _next;

    public void Init(TownWishes wishes, PlanetManager planets, WayToPlanet way, SignalBus signalBus) =>
        (_wishes, _planets, _way, _signalBus) = (wishes, planets, way, signalBus);

    /// <param name="here">The town that he looks at.</param>
    /// <param name="isDone">There is nothing left for him to give.</param>
    public void Show(CivilizationData here, bool isDone)
    {
        _next = isDone && _wishes.FindAsking(here) is { } town ? _planets.GetDataFromSave(town.UID) : null;
        Object.Active = _next is not null;
    }

    protected override void Created() => ((Button)Object).Clicked += () =>
    {
        _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.CivilizationDetailsWindow });
        _way.Visit(_next!);
    };
}
