/*
 * Connects CameraModel, through which others ask about and steer the camera, with the components
 * on the camera's object. Created finds those components and attaches the handlers, and Destroyed
 * detaches them again. In between, LateUpdated copies the movement's centre into
 * CameraComponentData, and a signal switches the visible layers.
 */
namespace Quenvell.Game;

/// <summary>Answers the requests of <see cref="CameraModel"/>, and updates the pilot's goal unless the camera is held.</summary>
public sealed class CameraController : SceneComponent
{
    [Service] private readonly CameraModel _model = null!;
    [Service] private readonly CameraComponentData _world = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private Camera _camera = null!;
    private GameCameraMovement _movement = null!;
    private GameCameraStates _states = null!;

    protected override void Created()
    {
        // CameraInitializer, GameCameraMovement and GameCameraStates must be on the same object.
        _camera = Object.Get<CameraInitializer>()!.MainCamera;
        _movement = Object.Get<GameCameraMovement>()!;
        _states = Object.Get<GameCameraStates>()!;
        // Taken before the signal is subscribed, so that it holds the mask from before any change
        // made here.
        _model.CameraDefaultCullingMask = _camera.LayerMask;
        _model.CameraRayRequested += Ray;
        _model.CameraFollowPositionRequested += FollowPosition;
        _model.JoystickMovePerformed += _movement.JoystickMove;
        _model.ScrollZoomPerformed += _states.ScrollZoom;
        _model.SetCameraPosition += _movement.SetCameraPosition;
        _signalBus.Subscribe<CameraCullingMaskSignal>(OnCullingMask, Object.Lifetime);
    }

    protected override void LateUpdated()
    {
        // While the camera is held, the last centre stays, and so does the pilot's goal.
        if (!_holds.IsHeld(PlayerHoldEnum.Camera)) _world.CameraCenterPosition = _movement.CenterPosition;
    }

    protected override void Destroyed()
    {
        // Unlike the signal, these events aren't tied to the object's lifetime. Whatever Created
        // adds to the model must be removed here, or the model would go on calling a destroyed
        // camera.
        _model.CameraRayRequested -= Ray;
        _model.CameraFollowPositionRequested -= FollowPosition;
        _model.JoystickMovePerformed -= _movement.JoystickMove;
        _model.ScrollZoomPerformed -= _states.ScrollZoom;
        _model.SetCameraPosition -= _movement.SetCameraPosition;
    }

    /// <summary>Heavy objects pull the visible ground down. The ray is raised by the same height, so that it hits what the player sees there.</summary>
    private Ray? Ray(Vector2 position)
    {
        var view = _camera.View;
        var ray = view.Ray(position);
        // If the place at height 0 is seen 5 lower, the origin rises by 5. A ray that doesn't meet
        // height 0 is returned unchanged.
        return ray.AtHeight(0) is { } place ? ray with { Origin = ray.Origin + place - view.Sunk(place) } : ray;
    }

    private Vector3? FollowPosition() => _movement.FollowPosition;

    /// <summary>
    /// A signal without layers restores the default mask. Otherwise the current mask changes,
    /// removal first, so a layer named in both stays visible: 0111 without 0010 and with 1000 gives
    /// 1101.
    /// </summary>
    private void OnCullingMask(CameraCullingMaskSignal signal) => _camera.LayerMask = signal is { AddLayers: 0, RemoveLayers: 0 }
        ? _model.CameraDefaultCullingMask
        : _camera.LayerMask & ~(uint)signal.RemoveLayers | (uint)signal.AddLayers;
}
