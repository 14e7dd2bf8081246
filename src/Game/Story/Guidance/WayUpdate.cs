namespace Quenvell.Game;

/// <summary>Looks regularly for the next goal of the guided way, and flies the player there if they have asked for that.</summary>
internal sealed class WayUpdate(GuidedWay way, WayChoice choice, GuidedFlight flight, PlayerFreedom freedom, Stage stage, GameTime time) : ITickable
{
    /// <summary>A player who has asked for the way leaves as soon as they are free, even while somebody is talking to them.</summary>
    public void Tick()
    {
        if (stage.Main is not { View: var view }) return;
        var isFree = way.IsAskedFor ? freedom.CanSetOut : freedom.CanGo;
        if (time.IsLookDue() || (way.IsAskedFor && isFree))
            way.LeadTo(choice.Find(way.Goal, way.IsReached, SignPlaces.MiddleOf(view), view.Position.Y));
        if (isFree) flight.GoOn();
    }
}
