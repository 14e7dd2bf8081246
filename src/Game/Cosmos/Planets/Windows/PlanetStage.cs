namespace Quenvell.UI;

/// <summary>Clears the scene around a free place and brings the camera there, and gives everything back as it was, once.</summary>
internal sealed class PlanetStage(
    PlanetPreview preview, PlanetManager planets, CameraManager cameras, CameraModel camera, PlayerHolds holds, SignalBus signalBus)
{
    private const float Seconds = 0.5f;

    /// <summary>In radii: from here the planet fills the left half of the picture.</summary>
    private const float Distance = 6.4f;

    /// <summary>So much of the distance the camera looks past the planet, so that it stands beside the window.</summary>
    private const float Aside = 0.235f;

    private (Vector3 Place, float Distance)? _before;
    private Lifetime? _visit;

    /// <param name="uid">The place.</param>
    /// <param name="largest">The radius of the largest planet that may be shown there.</param>
    public void Open(string uid, float largest)
    {
        if (planets.GetPlanetSlotPosition(uid) is not { } place || camera.InvokeCameraFollowPositionRequested() is not { } from) return;
        var distance = largest * Distance;
        if (_before is null) Clear(isClear: true);
        _before ??= (from, cameras.CameraDistance);
        Move(place + CameraGround.Right * distance * Aside, distance);
    }

    public void Close()
    {
        preview.Clear();
        if (_before is not { } before) return;
        _before = null;
        Move(before.Place, before.Distance);
        Clear(isClear: false);
    }

    private void Move(Vector3 place, float distance)
    {
        camera.InvokeSetCameraPosition(place, Seconds);
        signalBus.Fire(new ZoomSignal { StartValue = cameras.CameraDistance, EndValue = distance, Duration = Seconds, Ease = Ease.CubicOut });
    }

    private void Clear(bool isClear)
    {
        signalBus.Fire(new PlayerCharacterVisualizationEnableSignal { IsEnabled = !isClear });
        if (isClear) _visit = holds.Take(this, PlayerHoldEnum.Hud | PlayerHoldEnum.Camera | PlayerHoldEnum.Joystick);
        else _visit?.End();
    }
}
