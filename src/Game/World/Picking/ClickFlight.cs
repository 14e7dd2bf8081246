namespace Quenvell.Game;

/// <summary>Flies to a place in the world that the player has clicked.</summary>
internal sealed class ClickFlight(
    FlightWithRoom withRoom, FlightFromAfar fromAfar, PointedSight sight, StarNames stars, CameraModel camera, GameECSViewsManager views, StarHeat heat,
    WayToPlanet toPlanet, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    public void Initialize() => signalBus.Subscribe<PlaceClickSignal>(OnClick, lifetime);

    private void OnClick(PlaceClickSignal signal)
    {
        if (views.IsInSpace && !signal.IsGround) return; // In space, only labels start a flight to an object.
        if (toPlanet.IsBetweenWindows || TryVisitPointed(signal.Place)) return;
        if (signal.NeedsRoom) withRoom.Begin(signal.Place);
        else camera.InvokeFly(heat.FindRest(signal.Place), isOwnWay: signal.IsGround);
    }

    /// <summary>Far above a sector, a click chooses the star, the sight or the region to which the player points.</summary>
    private bool TryVisitPointed(Vector3 ground)
    {
        if (stars.Pointed?.TryReach() == true) return true;
        if ((sight.Find() is { } pointed ? Wonder.AboveOf(pointed.Place) : fromAfar.FindRegion(ground)) is not { } place) return false;
        fromAfar.Begin(place);
        return true;
    }
}

/// <summary>Sent when the player clicks on a place in the world.</summary>
/// <param name="NeedsRoom">Whether the player wants to collect something there and needs free storage.</param>
/// <param name="IsGround">Whether the click hit only the ground.</param>
public sealed record PlaceClickSignal(Vector3 Place, bool NeedsRoom = false, bool IsGround = false);
