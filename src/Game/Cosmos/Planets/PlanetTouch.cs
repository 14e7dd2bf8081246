namespace Quenvell.Game;

/// <summary>
/// Takes players who have come to rest against a planet to that planet, where its card opens. This doesn't happen at the planet that they have just left, and
/// not at a free orbit.
/// </summary>
internal sealed class PlanetTouch(
    World world, PlayerFollowPlanetSystem nearby, PlayerFlight flight, PlayerOnScreen player, ThingsOnScreen things, PlayerFreedom freedom, WayToPlanet way,
    Stage stage, GameTime time) : ITickable
{
    private const double SecondsOfRest = 0.4;

    private readonly Query _planets = world.Query<PlanetComponentData, Transform>();
    private string _left = "";
    private double _restsFrom;
    private bool _hasMoved;

    public void Tick()
    {
        if (nearby.PlanetUID.Length > 0) _left = nearby.PlanetUID;
        if (flight.IsMoving) (_restsFrom, _hasMoved) = (time.Elapsed, true);
        if (!_hasMoved || time.Elapsed - _restsFrom < SecondsOfRest) return;
        _hasMoved = false;
        if (nearby.PlanetUID.Length > 0 || !nearby.HasArrived || !freedom.CanGo) return;
        var touched = FindTouched();
        if (touched?.UID == _left) return;
        _left = "";
        if (touched is not null) way.Take(touched);
    }

    private PlanetData? FindTouched()
    {
        if (stage.Main is not { View: var view } || world.FindPlayerPlace() is not { } here) return null;
        PlanetData? touched = null;
        var enlargement = PlanetsView.EnlargementIn(view);
        foreach (var (planet, place) in _planets.Each<PlanetComponentData, Transform>())
        {
            if (planet.IsSlot && Vector3.Distance(place.Position, here.Flat()) < planet.Reach) return null;
            if (!planet.IsSlot && things.BodyOf(place.Position, planet.PlanetRadius * enlargement).Meets(player.Body)) touched = planet.Planet;
        }

        return touched;
    }
}
