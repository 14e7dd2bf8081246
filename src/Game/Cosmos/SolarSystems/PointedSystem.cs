namespace Quenvell.Game;

/// <summary>Finds the solar system that the player means in a sector: the one under the pointer, or else the one in the middle of the picture.</summary>
internal sealed class PointedSystem(
    SolarSystemController systems, StarMediator stars, SpaceMediator space, SpaceSO settings, CameraModel camera, CameraComponentData view,
    CanvasPointer pointer)
{
    /// <summary>Returns the star of the system, or null if the player can't enter any there.</summary>
    public StarData? Find() =>
        (camera.InvokeCameraRayRequested(pointer.Position)?.AtHeight(0) is { } place ? FindAt(place) : null) ?? FindAt(view.CameraCenterPosition);

    private StarData? FindAt(Vector3 place)
    {
        var sector = space.GetCurrentGalaxySector();
        var nearest = systems.GetDataFromSave().Where(system => system.ParentUID == sector).MinBy(DistanceTo);
        if (nearest is null || DistanceTo(nearest) >= settings.SolarSystemRadius) return null;
        return stars.GetDataFromSave(nearest.UID) is { } star && WayToSystem.IsOpen(star) ? star : null;

        float DistanceTo(SolarSystemData system) => Vector3.Distance(system.Position.Flat(), place.Flat());
    }
}
