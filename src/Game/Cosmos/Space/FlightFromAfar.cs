namespace Quenvell.Game;

/// <summary>
/// Flies the player to a thing that they have chosen. From far above a sector they would hardly see where they have arrived, so the camera comes closer on the
/// way.
/// </summary>
public sealed class FlightFromAfar(
    SpaceMediator space, StarburstRegionMediator regions, SpaceSO settings, PlayerManager player, CameraManager view, CameraModel camera, SignalBus signalBus)
{
    /// <summary>Shortest and longest time in which the camera comes closer, in seconds.</summary>
    private const float Shortest = 1, Longest = 2.5f;

    /// <summary>Greatest distance between a click from far away and the middle of the region that the player means.</summary>
    private const float Reach = 600;

    /// <summary>Distance from a star site at which the player doesn't pay for it yet. Relative to <see cref="SpaceSO.SiteRadius"/>.</summary>
    private const float BesideSite = 1.1f;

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

    /// <summary>Takes the player to the edge of a star site. There they see what it costs, and decide whether to fly on and pay.</summary>
    public void BeginToEdge(Vector3 site)
    {
        var way = player.GetPlayerPosition() is { } here ? (here - site).Flat() : default;
        Begin(site + (way == Vector3.Zero ? CameraGround.Right : way.Direction()) * BesideSite * settings.SiteRadius);
    }
}
