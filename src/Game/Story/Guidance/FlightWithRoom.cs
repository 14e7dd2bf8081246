namespace Quenvell.Game;

/// <summary>
/// Flies the player to what he has to bring home. Until he is there, steers or flies elsewhere he gathers nothing, or he would arrive with a full storage.
/// </summary>
public sealed class FlightWithRoom(PlayerHolds holds, CameraModel camera)
{
    public void Begin(Vector3 place)
    {
        if (camera.InvokeFly(place) is { } flight) holds.Take(this, PlayerHoldEnum.Storage, flight);
    }
}
