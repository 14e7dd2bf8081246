namespace Quenvell.Game;

/// <summary>
/// Flies the player to a thing that they have chosen. From far above a sector they would hardly see where they have arrived, so the camera comes closer on the
/// way.
/// </summary>
public sealed class FlightFromAfar(GalaxySectorController sector, CameraManager view, CameraModel camera, SignalBus signalBus)
{
    /// <summary>Shortest and longest time in which the camera comes closer, in seconds.</summary>
    private const float Shortest = 1, Longest = 2.5f;

    public void Begin(Vector3 place)
    {
        if (sector.IsActive && view.IsFarAway)
        {
            signalBus.Fire(new ChangeGameCameraStateTypeSignal
            {
                NewState = GameCameraStateTypeEnum.Galaxy,
                ForceZoomChange = true,
                ChangeDuration = Math.Clamp(camera.InvokeSecondsTo(place), Shortest, Longest),
            });
        }

        camera.InvokeFly(place);
    }
}
