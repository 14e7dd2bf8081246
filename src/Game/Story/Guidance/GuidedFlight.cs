namespace Quenvell.Game;

/// <summary>Takes the player on his guided way, and from where he only unloads or is healed on to what he is after, unless he steers.</summary>
public sealed class GuidedFlight(
    GuidedWay way, FlightWithRoom withRoom, WayToPlanet toPlanet, WayToMachine toMachine, StarHeat heat, CameraModel camera) : IInitializable
{
    private Vector3? _stop;

    public void Initialize()
    {
        camera.Steered += OnSteer;
        camera.FlyPerformed += OnFly;
    }

    /// <summary>Sets out if he has asked for that, or has done what he stopped for.</summary>
    public void GoOn()
    {
        if (!way.IsFollowed) _stop = null;
        var goesOn = _stop is { } stop ? way.Goal is not { IsStop: true } next || next.Place != stop : way.Goal is { Leave: null };
        if (way.IsAskedFor || (way.IsFollowed && goesOn)) Fly(way.Goal is { Leave: not null } or { IsStop: true });
    }

    /// <summary>The player has pressed the sign. Where it names a stop, he wants no more than that.</summary>
    public void Begin() => Fly(way.Goal is { Leave: not null });

    private void Fly(bool followsIt)
    {
        _stop = null;
        way.SetOut(followsIt);
        if (way.Goal is not { } goal) return;
        var rest = goal.Rest ?? heat.FindRest(goal.Place);
        if (goal.Leave is { } leave) leave();
        else if (goal.Planet is { } planet) toPlanet.Take(planet);
        else if (goal.Star is { } star) toPlanet.Take(star);
        else if (goal.NeedsRoom) withRoom.Begin(rest);
        else camera.InvokeFly(rest);
        if (goal.Leave is null) toMachine.Expect(goal.Place);
        if (goal.IsStop && followsIt) _stop = goal.Place;
    }

    private void OnSteer()
    {
        if (way.IsFollowed) way.SetOut(followsIt: false);
    }

    /// <summary>Who chooses another way while he is taken to a stop doesn't want to go on from there.</summary>
    private void OnFly(Vector3 place)
    {
        if (_stop is not null) way.SetOut(followsIt: false);
    }
}
