namespace Quenvell.Game;

/// <summary>
/// Lets the player go on with the wheel where the camera can't go any further: from a solar system to its sector, and from the sector into the system under the
/// pointer, or else the one in the middle. Players who turn on while they leave a solar system go on until they see the whole universe.
/// </summary>
internal sealed class WheelJourney(
    WayToSector wayOut, WayToSystem wayIn, SolarSystemController systems, StarMediator stars, SpaceMediator space, SpaceSO settings, PlayerFreedom freedom,
    CameraModel camera, CameraComponentData view, CanvasPointer pointer, PlayerActions actions, SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ITickable
{
    private bool _isLeaving;
    private bool _turnsOn;

    public void Initialize()
    {
        camera.ScrolledOn += GoOn;
        signalBus.Subscribe<ZoomEndSignal>(() => _isLeaving = false, lifetime);
    }

    public void Tick()
    {
        if (!_isLeaving) return;
        _turnsOn |= actions.GameMap.Scroll is { IsActive: true, Value.Y: < 0 };
        if (!_turnsOn || !space.IsOverSector) return;
        _isLeaving = false;
        camera.InvokeZoomOut();
    }

    private void GoOn(bool isCloser)
    {
        if (!freedom.CanSetOut) return;
        if (!isCloser && wayOut.IsOpen)
        {
            wayOut.Take();
            (_isLeaving, _turnsOn) = (true, false);
        }
        else if (isCloser && space.IsOverSector && FindSystem() is { } star)
        {
            wayIn.Take(star);
        }
    }

    private StarData? FindSystem() =>
        (camera.InvokeCameraRayRequested(pointer.Position)?.AtHeight(0) is { } place ? FindSystemAt(place) : null) ?? FindSystemAt(view.CameraCenterPosition);

    private StarData? FindSystemAt(Vector3 place)
    {
        var sector = space.GetCurrentGalaxySector();
        var nearest = systems.GetDataFromSave().Where(system => system.ParentUID == sector).MinBy(DistanceTo);
        if (nearest is null || DistanceTo(nearest) >= settings.SolarSystemRadius) return null;
        return stars.GetDataFromSave(nearest.UID) is { } star && WayToSystem.IsOpen(star) ? star : null;

        float DistanceTo(SolarSystemData system) => Vector3.Distance(system.Position.Flat(), place.Flat());
    }
}
