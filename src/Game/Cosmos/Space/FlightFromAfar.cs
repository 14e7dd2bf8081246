namespace Quenvell.Game;

/// <summary>
/// Flies the player to a thing that they have chosen. From far above a sector they would hardly see where they have arrived, so the camera comes closer on the
/// way.
/// </summary>
public sealed class FlightFromAfar(
    SpaceMediator space, StarburstRegionMediator regions, CameraManager view, CameraModel camera, SignalBus signalBus)
{
    /// <summary>Shortest and longest time in which the camera comes closer, in seconds.</summary>
    private const float Shortest = 1, Longest = 2.5f;

    /// <summary>Greatest distance between a click from far away and the middle of the region that the player means.</summary>
    private const float Reach = 600;

    private bool IsFarAway => space.IsOverSector && view.IsFarAway;

    /// <summary>Returns the middle of the region at this place, where its black hole is. Null if there is none, or if the camera is near.</summary>
    public Vector3? FindRegion(Vector3 place) =>
        IsFarAway ? regions.GetDataFromSave().Find(region => Vector3.Distance(region.WorldPosition, place.Flat()) < Reach)?.WorldPosition : null;

    public void Begin(Vector3 place)
    {
        if (IsFarAway)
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
