namespace Quenvell.Game;

/// <summary>Takes the player to the next stop of his guided way. What he does there, and where he flies then, is up to him.</summary>
public sealed class GuidedFlight(
    GuidedWay way, FlightWithRoom withRoom, WayToPlanet toPlanet, WayToMachine toMachine, StarHeat heat, CameraModel camera) : IInitializable
{
    public void Initialize() => camera.Steered += OnSteer;

    /// <summary>Sets out if he has asked for that, and flies on from where a journey has taken him.</summary>
    public void GoOn()
    {
        if (way.IsAskedFor || way is { IsFollowed: true, Goal.Leave: null }) Fly(way.Goal, way.Goal is { Leave: not null });
    }

    /// <summary>The player has pressed what shows the way.</summary>
    public void Begin() => Begin(way.Goal);

    /// <summary>The player has pressed the sign to this goal. Where it names only the journey, he wants no more than that.</summary>
    public void Begin(WayGoal? named) => Fly(named, named is { Leave: not null, NextLayer: null });

    private void Fly(WayGoal? next, bool followsIt)
    {
        way.SetOut(followsIt);
        if (next is not { } goal) return;
        var rest = goal.Rest ?? heat.FindRest(goal.Place);
        if (goal.Leave is { } leave) leave();
        else if (goal.Planet is { } planet) toPlanet.Take(planet);
        else if (goal.Star is { } star) toPlanet.Take(star);
        else if (goal.NeedsRoom) withRoom.Begin(rest);
        else camera.InvokeFly(rest);
        if (goal.Leave is null) toMachine.Expect(goal.Place);
    }

    private void OnSteer()
    {
        if (way.IsFollowed) way.SetOut(followsIt: false);
    }
}
