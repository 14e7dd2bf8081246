namespace Quenvell.UI;

/// <summary>Clears the scene around a free orbit and moves the camera there. Closing it restores both.</summary>
internal sealed class PlanetStage(
    PlanetPreview preview, PlanetOrbits orbits, CameraManager cameras, CameraModel camera, PlayerHolds holds, SignalBus signalBus)
{
    private const float Seconds = 0.5f;

    /// <summary>Distance of the camera in radii of the planet. The planet then fills the left half of the picture.</summary>
    private const float Distance = 6.4f;

    /// <summary>How far the camera looks past the planet, relative to its distance, so that the planet stands beside the window.</summary>
    private const float Aside = 0.235f;

    private (Vector3 Place, float Distance)? _before;
    private Lifetime? _visit;

    /// <param name="uid">Id of the free orbit.</param>
    /// <param name="largest">Radius of the largest planet that may be shown.</param>
    public void Open(string uid, float largest)
    {
        if (orbits.GetPlanetSlotPosition(uid) is not { } place || camera.InvokeCameraFollowPositionRequested() is not { } from) return;
        var distance = largest * Distance;
        if (_before is null) ClearScene();
        _before ??= (from, cameras.CameraDistance);
        Move(place + CameraGround.Right * distance * Aside, distance);
    }

    public void Close()
    {
        preview.Clear();
        if (_before is not { } before) return;
        _before = null;
        Move(before.Place, before.Distance);
        signalBus.Fire(new PlayerCharacterVisualizationEnableSignal { IsEnabled = true });
        _visit?.End();
    }

    private void Move(Vector3 place, float distance)
    {
        camera.InvokeSetCameraPosition(place, Seconds);
        signalBus.Fire(new ZoomSignal { StartValue = cameras.CameraDistance, EndValue = distance, Duration = Seconds, Ease = Ease.CubicOut });
    }

    private void ClearScene()
    {
        signalBus.Fire(new PlayerCharacterVisualizationEnableSignal { IsEnabled = false });
        _visit = holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Hud | PlayerHoldEnum.Billboards | PlayerHoldEnum.Camera | PlayerHoldEnum.Joystick);
    }
}
