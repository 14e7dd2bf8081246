namespace Quenvell.Game;

/// <summary>Flies the player to what he has to bring home. Until he is there, or steers, he gathers nothing, or he would arrive with a full storage.</summary>
public sealed class FlightWithRoom(PlayerHolds holds, CameraModel camera, Waits waits) : IInitializable, IDisposable
{
    private Lifetime _flight = new();

    public void Initialize() => camera.JoystickMovePerformed += OnSteer;

    public void Dispose() => camera.JoystickMovePerformed -= OnSteer;

    public void Begin(Vector3 place)
    {
        _flight.End();
        var flight = _flight = holds.Take(this, PlayerHoldEnum.Storage);
        var seconds = camera.InvokeSecondsTo(place);
        camera.InvokeFly(place);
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
}
