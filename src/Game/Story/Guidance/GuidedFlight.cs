namespace Quenvell.Game;

/// <summary>Flies the player to the next goal of the guided way.</summary>
public sealed class GuidedFlight(
    GuidedWay way, FlightWithRoom withRoom, GatheringFlight gathering, WayToPlanet toPlanet, StarHeat heat, CameraModel camera)
    : IInitializable
{
    public void Initialize() => camera.Steered += OnSteer;

    /// <summary>
    /// Sets out if the player has asked for that, and continues the flight after a journey to another layer. Where the player can choose between several star
    /// sites, the journey ends before they pay for one.
    /// </summary>
    public void GoOn()
    {
        if (way is { IsAskedFor: false, IsFollowed: true, Goal: { Leave: null, IsChoice: true } }) way.SetOut(followsIt: false);
        else if (way.IsAskedFor || way is { IsFollowed: true, Goal.Leave: null }) Follow();
    }

    /// <summary>Flies to where the signs point. If that is a journey, the flight goes on to the goal after it.</summary>
    public void Follow() => Fly(way.Goal, way.Goal is { Leave: not null });

    /// <summary>Called when the player presses something that shows the way.</summary>
    public void Begin() => Begin(way.Goal);

    /// <summary>Called when the player presses the sign to this goal. If the sign names only a journey, the flight ends with the journey.</summary>
    public void Begin(WayGoal? named) => Fly(named, named is { Leave: not null, NextLayer: null });

    private void Fly(WayGoal? next, bool followsIt)
    {
        way.SetOut(followsIt);
        if (next is not { } goal) return;
        var rest = goal.Rest ?? heat.FindRest(goal.Place);
        if (goal.Leave is { } leave) leave();
        else if (goal is { Planet: { IsSlot: false } finished }) toPlanet.Visit(finished);
        else if (goal.Planet is { } planet) toPlanet.Take(planet);
        else if (goal.Star is { } star) toPlanet.Take(star);
        else if (goal.NeedsRoom) withRoom.Begin(rest);
        else if (goal.IsCaught || goal.IsGathered) gathering.Begin(goal.Place);
        else camera.InvokeFly(rest);
    }

    private void OnSteer()
    {
        if (way.IsFollowed) way.SetOut(followsIt: false);
    }
}
