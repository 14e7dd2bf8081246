namespace Quenvell.UI;

/// <summary>
/// Label that moves with a planet and shows its name, its products, and its people or its type. It tells the state of the planet while the player points at it,
/// or if there is something to know. A press on it lets the player fly there.
/// </summary>
public sealed class PlanetDiegeticController : WidgetComponent<Button>, IPointsAtThing
{
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly Label _typeText = null!;
    [Content] private readonly Widget _about = null!;
    [Content] private readonly Widget _state = null!;
    [Content] private readonly ItemList _yield = null!;
    [Content] private readonly Widget _order = null!;

    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly PlanetMediator _places = null!;
    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly PlayerFollowPlanetSystem _follow = null!;
    [Service] private readonly WishSigns _wishes = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly WayToPlanet _toPlanet = null!;
    [Service] private readonly ThingsOnScreen _things = null!;
    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly Stage _stage = null!;

    private PlanetStateLabel _stateLabel = null!;
    private PlanetData? _planet;

    /// <summary>Whether the player can grant a wish there.</summary>
    internal bool HasWish => _order.Active;

    /// <summary>Position of the planet, or null while the label is hidden.</summary>
    internal Vector3? Place => Object.Get<ClearOfHud>()!.Subject;

    /// <summary>Area of the planet with its town in pixels, or null while the label is hidden.</summary>
    internal Box? Body => _planet is { } planet && Place is { } place && _stage.Main is { } camera
        ? _things.BodyOf(planet, place, RadiusIn(camera.View))
        : null;

    public void Show(PlanetData planet)
    {
        _planet = planet;
        _nameText.Text = planet.IsSlot ? "Free orbit" : _planets.GetFullName(planet);
        _about.Active = !planet.IsSlot;
        _typeText.Text = planet.IsSlot ? ""
            : _civilizations.GetDataFromSave(planet.UID) is { } people ? _civilizations.NameOf(people)
            : _planets.GetTitle(planet);
        _yield.Show<ResourceIcon, ResourceTypeEnum>(
            [.. _planets.GetCategory(planet)?.ResourcesProduction.Keys ?? Enumerable.Empty<ResourceTypeEnum>()],
            static (icon, resource) => icon.Resource = resource);
        _stateLabel.Show(planet);
    }

    Box IPointsAtThing.Thing => Body ?? default;

    protected override void Created()
    {
        _stateLabel = Object.Get<PlanetStateLabel>()!;
        Widget.Clicked += Fly;
    }

    /// <summary>The label is hidden where the billboard shows the same, and on a free orbit to which the signpost leads.</summary>
    protected override void Updated()
    {
        if (_planet is null) return;
        _order.Active = _wishes.IsAt(_planet.UID);
        _state.Active = _stateLabel.HasNews || (Widget.IsHovered && !_planet.IsSlot);
        var isNamed = _planet.UID == _follow.PlanetUID
            || (_planet.IsSlot && _way.IsSigned && _way.Goal?.Planet == _planet);
        var place = isNamed ? null : _places.GetCurrentPlanetPosition(_planet.UID);
        if (place is { } there && _billboards.IsAnyAbout(there, PlanetsView.SlotRadius)) place = null;
        Object.Get<ClearOfHud>()!.Subject = Object.Get<Pin>()!.Point = place;
    }

    private float RadiusIn(in CameraView view) =>
        _planet is not null && _planets.GetCategory(_planet) is { } category ? category.Radius * PlanetsView.EnlargementIn(view) : PlanetsView.SlotRadius;

    private void Fly()
    {
        if (_planet is not null) _toPlanet.Take(_planet);
    }
}
