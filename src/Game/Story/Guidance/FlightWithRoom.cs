namespace Quenvell.Game;

/// <summary>
/// Flies the player to what he has to bring home. Until he is there, steers or flies elsewhere he gathers nothing, or he would arrive with a full storage.
/// </summary>
public sealed class FlightWithRoom(PlayerHolds holds, CameraModel camera, Waits waits) : IInitializable
{
    private Lifetime _flight = new();

    public void Initialize()
    {
        camera.Steered += () => _flight.End();
        camera.FlyPerformed += _ => _flight.End();
    }

    public void Begin(Vector3 place)
    {
        var seconds = camera.InvokeSecondsTo(place);
        camera.InvokeFly(place);
        var flight = _flight = holds.Take(this, PlayerHoldEnum.Storage);
        waits.Start(async () =>
        {
            await waits.Seconds(seconds, flight);
            flight.End();
        });
    }
}
