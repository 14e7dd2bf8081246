namespace Quenvell.Game;

/// <summary>
/// Takes the player to a planet or a star, through the wormhole if necessary. The journey ends if they steer. If they are already at the planet, its window
/// opens.
/// </summary>
public sealed class WayToPlanet(
    StarMediator stars, PlanetMediator planets, PlayerFollowPlanetSystem nearby, PlanetVisit visit, SolarSystemController systems, StarHeat heat,
    SpaceMediator space, GameECSViewsManager views, PlayerFreedom freedom, CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private StarData? _star; // The star whose solar system the player still has to reach.
    private PlanetData? _planet; // The planet to fly to in that system. Null if the star itself is the goal.
    private PlanetData? _host; // The planet whose window opens when the player arrives.
    private bool _isFlying; // Whether the player flies over the sector to the star.

    /// <summary>The planet to which the player is being taken. Null before and after such a journey.</summary>
    public PlanetData? Goal { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<WormholeAnimationEndSignal>(OnTravelled, lifetime);
        signalBus.Subscribe<ZoomEndSignal>(GoOn, lifetime);
        signalBus.Subscribe<CameraPositionFinishSignal>(OnArrived, lifetime);
        signalBus.Subscribe<PlanetClickSignal>(OnClick, lifetime);
        camera.FlyPerformed += OnFly;
        camera.Steered += GiveUp;
    }

    public void Take(PlanetData planet) => Take(stars.GetDataFromSave(planet.ParentUID), planet);

    /// <summary>A star that a black hole has swallowed since only leads to space.</summary>
    public void Take(StarData star) => Take(stars.GetDataFromSave(star.StarUID), null);

    /// <summary>Takes the player to a planet and opens its window: the wishes of its town, or the peoples that could settle there.</summary>
    public void Visit(PlanetData planet) => Take(stars.GetDataFromSave(planet.ParentUID), planet, host: planet);

    private void Take(StarData? star, PlanetData? planet, PlanetData? host = null)
    {
        (_star, _planet, _host, Goal) = (star, planet, host, star is null ? null : planet);
        _isFlying = false;
        if (views.IsInSpace) GoOn();
        else signalBus.Fire(WormholeSignal.Between(views.CurrentLayerType, LayerTypeEnum.Space));
    }

    /// <summary>A player who is already at the planet may want to go to another place close beside it.</summary>
    private void OnClick(PlanetClickSignal click)
    {
        if (click.Planet.UID == nearby.PlanetUID && !click.IsHit) signalBus.Fire(new PlaceClickSignal(click.Ground, IsGround: true));
        else if (click.Planet.UID != nearby.PlanetUID || freedom.IsUnled) Take(click.Planet);
    }

    private void OnTravelled()
    {
        if (!views.IsInSpace) GiveUp(); // The player hasn't come to space after all.
        GoOn();
    }

    private void GoOn()
    {
        if (_star is null && systems.ShownStar is null) Goal = null; // The player has left the system before they arrived.
        if (_star is null || _isFlying || !views.IsInSpace) return;
        if (systems.ShownStar == _star)
        {
            if (FindPlace(_star) is not { } place) return;
            var host = _host;
            GiveUp();
            if (_planet is { } planet && planet.UID == nearby.PlanetUID)
            {
                visit.Begin(planet);
                return;
            }

            camera.InvokeFly(heat.FindRest(place));
            (_host, Goal) = (host, _planet);
        }
        else if (space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem)
        {
            signalBus.Fire<BackToGalaxyViewSignal>();
        }
        else
        {
            _isFlying = true;
            camera.InvokeFly(_star.StarPosition);
        }
    }

    /// <summary>Ends the journey if the player flies to another place.</summary>
    private void OnFly(Vector3 place)
    {
        if (place != _star?.StarPosition) GiveUp();
    }

    private void GiveUp() => (_star, _host, Goal) = (null, null, null);

    private Vector3? FindPlace(StarData star) =>
        _planet is null ? star.StarPosition : planets.GetCurrentPlanetPosition(_planet.UID) ?? planets.GetPlanetSlotPosition(_planet.UID);

    private void OnArrived()
    {
        if (_star is null) Goal = null;
        if (_star is null && _host is { } planet)
        {
            _host = null;
            if (systems.ShownStar?.StarUID == planet.ParentUID && freedom.IsUnled) visit.Begin(planet);
        }

        if (_star is null || !_isFlying) return;
        _isFlying = false;
        if (_star.SupernovaRemnantType == StructureTypeEnum.BlackHole)
        {
            GiveUp(); // A black hole has no solar system to enter. The player sees it grow from the sector.
            return;
        }

        var (star, tile) = (_star.StarUID, views.CurrentTilePosition);
        signalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = star, TilePosition = tile });
    }
}
