namespace Quenvell.Game;

/// <summary>
/// Takes the player to a planet or a star, through the wormhole if necessary. The journey ends if they steer. If they are already at the planet, its window
/// opens.
/// </summary>
public sealed class WayToPlanet(
    StarMediator stars, PlanetMediator planets, PlayerFollowPlanetSystem nearby, PlanetVisit visit, SpaceMediator space, StarHeat heat,
    GameECSViewsManager views, CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private Journey? _journey;

    private enum LegEnum
    {
        /// <summary>The player waits for a wormhole or for another view of space.</summary>
        BetweenViews,

        /// <summary>The player flies over the sector to the star.</summary>
        ToStar,

        /// <summary>The player flies in the solar system.</summary>
        InSystem,
    }

    /// <summary>The planet to which the player is being taken. Null before and after such a journey.</summary>
    public PlanetData? Goal => _journey?.Planet;

    /// <summary>Whether the player comes from the window of one town and flies to that of the next. A click on the way is meant for that window.</summary>
    public bool IsBetweenWindows => _journey is { IsBetweenWindows: true };

    public void Initialize()
    {
        signalBus.Subscribe<WormholeAnimationEndSignal>(OnTravelled, lifetime);
        signalBus.Subscribe<ZoomEndSignal>(GoOn, lifetime);
        signalBus.Subscribe<CameraPositionFinishSignal>(OnArrived, lifetime);
        camera.FlyPerformed += OnFly;
        camera.Steered += GiveUp;
    }

    public void Take(PlanetData planet) => Take(stars.GetDataFromSave(planet.ParentUID), planet);

    /// <summary>A star that a black hole has swallowed since only leads to space.</summary>
    public void Take(StarData star) => Take(stars.GetDataFromSave(star.StarUID), null);

    /// <summary>Takes the player to a planet and opens its window: the wishes of its town, or the peoples that could settle there.</summary>
    public void Visit(PlanetData planet, bool isBetweenWindows = false) =>
        Take(stars.GetDataFromSave(planet.ParentUID), planet, opensWindow: true, isBetweenWindows);

    private void Take(StarData? star, PlanetData? planet, bool opensWindow = false, bool isBetweenWindows = false)
    {
        if (planet is not null && planet.UID == nearby.PlanetUID && space.ShownStar == star && views.IsInSpace)
        {
            GiveUp();
            visit.Begin(planet);
            return;
        }

        _journey = star is null ? null : new Journey(star, planet, opensWindow, isBetweenWindows, LegEnum.BetweenViews);
        if (views.IsInSpace) GoOn();
        else signalBus.Fire(WormholeSignal.Between(views.CurrentLayerType, LayerTypeEnum.Space));
    }

    private void OnTravelled()
    {
        if (views.IsInSpace) GoOn();
        else GiveUp(); // The player hasn't come to space after all.
    }

    private void GoOn()
    {
        if (_journey is { Leg: LegEnum.InSystem } && space.ShownStar is null) GiveUp(); // The player has left the system before they arrived.
        if (_journey is not { Leg: LegEnum.BetweenViews } journey || !views.IsInSpace) return;
        if (space.ShownStar == journey.Star)
        {
            GoOnInSystem(journey);
        }
        else if (space.IsInSystem)
        {
            signalBus.Fire<BackToGalaxyViewSignal>();
        }
        else
        {
            _journey = journey with { Leg = LegEnum.ToStar };
            camera.InvokeFly(journey.Star.StarPosition);
        }
    }

    private void GoOnInSystem(Journey journey)
    {
        if ((journey.Planet is { } planet ? planets.FindPlace(planet.UID) : journey.Star.StarPosition) is not { } place) return;
        camera.InvokeFly(heat.FindRest(place));
        _journey = journey with { Leg = LegEnum.InSystem }; // Set afterwards, since a flight ends the journey.
    }

    /// <summary>Ends the journey if the player flies to another place.</summary>
    private void OnFly(Vector3 place)
    {
        if (_journey is not { Leg: not LegEnum.InSystem } journey || place != journey.Star.StarPosition) GiveUp();
    }

    private void GiveUp() => _journey = null;

    private void OnArrived()
    {
        if (_journey is not { Leg: not LegEnum.BetweenViews } journey) return;
        GiveUp();
        if (journey.Leg == LegEnum.InSystem)
        {
            if (journey is { OpensWindow: true, Planet: { } planet } && space.ShownStar == journey.Star) visit.Begin(planet);
        }
        else if (journey.Star.SupernovaRemnantType != StructureTypeEnum.BlackHole) // It has no solar system to enter. The player sees it grow from the sector.
        {
            _journey = journey with { Leg = LegEnum.BetweenViews };
            var (star, tile) = (journey.Star.StarUID, views.CurrentTilePosition);
            signalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = star, TilePosition = tile });
        }
    }

    /// <param name="Planet">Null if the star itself is the goal.</param>
    private sealed record Journey(StarData Star, PlanetData? Planet, bool OpensWindow, bool IsBetweenWindows, LegEnum Leg);
}
