/*
 * Opens the game and moves the stick on each tick, from the clock or towards the middle.
 */
namespace Quenvell.Screens;

/// <summary>Gathers in wide circles around the middle, and returns when the storage is full.</summary>
internal sealed class FlightShowcase(RunningGame game, CameraModel camera, PlayerManager player, PlayerStorageManager storage, GameTime time, Waits waits)
    : IInitializable, ITickable
{
    public void Initialize() => waits.Start(() => game.Open());

    public void Tick()
    {
        var seconds = (float)time.Elapsed;
        var stick = new Vector2(MathF.Cos(seconds * 0.9f), MathF.Sin(seconds * 1.3f));
        // Turns the way to the origin into right and up on the screen: from (10, 0, 0) the stick
        // points equally left and down.
        if (storage.FreeSpace == 0 && player.GetPlayerPosition() is { } place) stick = Vector2.Normalize(new Vector2(place.Z - place.X, -place.X - place.Z));
        camera.InvokeJoystickMovePerformed(stick * CameraModel.FullStick);
    }
}
