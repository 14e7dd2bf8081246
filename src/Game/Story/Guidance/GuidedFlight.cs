namespace Quenvell.Game;

/// <summary>Flies the player to the next goal of the guided way.</summary>
public sealed class GuidedFlight(
    GuidedWay way, FlightWithRoom withRoom, GatheringFlight gathering, WayToPlanet toPlanet, SiteApproach approach, StarHeat heat,
    FlightFromAfar fromAfar, FlightAfterUnloading afterUnloading, CameraModel camera, UIManager ui, SignalBus signalBus)
    : IInitializable
{
    public void Initialize() => camera.Steered += OnSteer;

    /// <summary>
    /// Sets out if the player has asked for that, and continues the flight after a journey to another layer. It then ends beside a site that needs the
    /// player's decision, or that they can choose among several, before they pay for it.
    /// </summary>
    public void GoOn()
    {
        if (afterUnloading.TryAsk()) return;
        if (way is { IsAskedFor: false, IsFollowed: true, Goal: { Leave: null } goal } && (goal.IsChoice || approach.NeedsDecision(goal)))
        {
            way.SetOut(followsIt: false);
            if (approach.Find(goal) is { } stop) camera.InvokeFly(stop);
        }
        else if (way.IsAskedFor || way is { IsFollowed: true, Goal.Leave: null })
        {
            Follow();
        }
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
        else if (approach.NeedsDecision(goal) && approach.Find(goal) is { } stop) fromAfar.Begin(stop);
        else if (!approach.IsOptional(goal)) fromAfar.Begin(rest);
        else if (ui.GetUIReference(UITypeEnum.QuestButton) is Widget button) signalBus.Fire(new NoteSignal("Fly onto it to build it", button));
        afterUnloading.Prepare(goal);
    }

    private void OnSteer()
    {
        if (way.IsFollowed) way.SetOut(followsIt: false);
    }
}
