namespace Quenvell.Game;

/// <summary>
/// Flies the player to what he has to bring home. Until he is there, steers or flies elsewhere he gathers nothing, or he would arrive with a full storage.
/// </summary>
public sealed class FlightWithRoom(PlayerHolds holds, CameraModel camera, Waits waits) : IInitializable, IDisposable
{
    private Lifetime _flight = new();

    public void Initialize()
    {
        camera.JoystickMovePerformed += OnSteer;
        camera.FlyPerformed += OnFly;
    }

    public void Dispose()
    {
        camera.JoystickMovePerformed -= OnSteer;
        camera.FlyPerformed -= OnFly;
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

    private void OnSteer(Vector2 direction)
    {
        if (direction != Vector2.Zero) _flight.End();
    }

    private void OnFly(Vector3 place) => _flight.End();
}
