namespace Quenvell.UI;

/// <summary>Label that moves with a planet and shows its name, type, products and state. A press on it lets the player fly there.</summary>
public sealed class PlanetDiegeticController : WidgetComponent
{
    [Content] private readonly Button _flyButton = null!;
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly Label _typeText = null!;
    [Content] private readonly Widget _state = null!;
    [Content] private readonly ItemList _yield = null!;
    [Content] private readonly Widget _order = null!;

    private PlanetManager _planets = null!;
    private PlanetMediator _places = null!;
    private PlayerFollowPlanetSystem _follow = null!;
    private WishSigns _wishes = null!;
    private GuidedWay _way = null!;
    private WayToPlanet _toPlanet = null!;
    private ThingsOnScreen _things = null!;
    private OpenBillboards _billboards = null!;
    private Stage _stage = null!;
    private PlanetData? _planet;

    /// <summary>Whether the player can grant a wish there.</summary>
    internal bool HasWish => _order.Active;

    /// <summary>Position of the planet, or null while the label is hidden.</summary>
    internal Vector3? Place => Object.Get<ClearOfHud>()!.Subject;

    /// <summary>Area of the planet with its town in pixels, or null while the label is hidden.</summary>
    internal Box? Body => _planet is { } planet && Place is { } place && _stage.Main is { } camera
        ? _things.BodyOf(planet, place, RadiusIn(camera.View))
        : null;

    public void Init(
        PlanetManager planets, PlanetMediator places, PlayerFollowPlanetSystem follow, WishSigns wishes, GuidedWay way,
        WayToPlanet toPlanet, ThingsOnScreen things, OpenBillboards billboards, Stage stage)
    {
        (_planets, _places, _follow, _wishes) = (planets, places, follow, wishes);
        (_way, _toPlanet, _things, _billboards, _stage) = (way, toPlanet, things, billboards, stage);
    }

    public void Show(PlanetData planet)
    {
        _planet = planet;
        (_nameText.Text, _typeText.Text) = planet.IsSlot ? ("Free orbit", "") : (_planets.GetFullName(planet), _planets.GetTitle(planet));
        _typeText.Active = _state.Active = !planet.IsSlot;
        _yield.Show<ResourceIcon, ResourceTypeEnum>(
            [.. _planets.GetCategory(planet)?.ResourcesProduction.Keys ?? Enumerable.Empty<ResourceTypeEnum>()],
            static (icon, resource) => icon.Resource = resource);
        Object.Get<PlanetStateLabel>()!.Show(planet);
    }

    protected override void Created() => _flyButton.Clicked += Fly;

    /// <summary>Places the label below its planet. It is hidden where the billboard shows the same, and on a free orbit to which the signpost leads.</summary>
    protected override void Updated()
    {
        if (_planet is null) return;
        _order.Active = _wishes.IsAt(_planet.UID);
        var isNamed = _planet.UID == _follow.PlanetUID
            || (_planet.IsSlot && _way.IsSigned && _way.Goal?.Planet == _planet);
        var place = isNamed ? null : _places.GetCurrentPlanetPosition(_planet.UID);
        if (place is { } there && _billboards.IsAnyAbout(there, PlanetsView.SlotRadius)) place = null;
        Object.Get<ClearOfHud>()!.Subject = place;
        Object.Get<Pin>()!.Point = _stage.Main is { } camera ? place - new Vector3(1, 0, 1) * RadiusIn(camera.View) : null;
    }

    private float RadiusIn(in CameraView view) =>
        _planet is not null && _planets.GetCategory(_planet) is { } category ? category.Radius * PlanetsView.EnlargementIn(view) : PlanetsView.SlotRadius;

    private void Fly()
    {
        if (_planet is not null) _toPlanet.Take(_planet);
    }
}
