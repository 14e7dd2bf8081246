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
        if (toPlanet.IsBetweenWindows) return;
        if (views.IsInSpace && stars.Pointed?.TryReach() == true) return;
        if (views.IsInSpace && sight.Find() is { } pointed) fromAfar.Begin(Wonder.AboveOf(pointed.Place));
        else if (views.IsInSpace && fromAfar.FindRegion(signal.Place) is { } region) fromAfar.Begin(region);
        else if (signal.NeedsRoom) withRoom.Begin(signal.Place);
        else camera.InvokeFly(heat.FindRest(signal.Place), isOwnWay: signal.IsGround);
    }
}

/// <summary>Sent when the player clicks on a place in the world.</summary>
/// <param name="NeedsRoom">Whether the player wants to collect something there and needs free storage.</param>
/// <param name="IsGround">Whether the click hit only the ground.</param>
public sealed record PlaceClickSignal(Vector3 Place, bool NeedsRoom = false, bool IsGround = false);
