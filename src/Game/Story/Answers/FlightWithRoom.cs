namespace Quenvell.Game;

/// <summary>
/// Flies the player to something that they will bring home. Nothing is gathered during the flight, so that the storage still has room on arrival.
/// </summary>
public sealed class FlightWithRoom(PlayerHolds holds, CameraModel camera)
{
    public void Begin(Vector3 place)
    {
        if (camera.InvokeFly(place) is { } flight) holds.Take(this, PlayerHoldEnum.Storage, flight);
    }
}
