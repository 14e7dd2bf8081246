namespace Quenvell.Game;

/// <summary>Moves the camera back until the whole playable area is visible, then returns it.</summary>
public sealed class PlayableAreaCameraAnimatorController : SceneComponent
{
    [Content] private readonly float _radiusToDistanceMultiplier = 6;

    [Service] private readonly CameraManager _cameraManager = null!;
    [Service] private readonly ILogger<PlayableAreaCameraAnimatorController> _logger = null!;

    private CameraAnimatorController _animator = null!;
    private float _distance;

    protected override void Started()
    {
        _animator = Object.Get<CameraAnimatorController>()!;
        if (!_animator.TryGetAdditionalData<AdditionalPlayableAreaBoundaryZoomOutCameraData>(out var data)) return;
        _logger.LogInformation("Setting camera distance to {Radius}", data.PlayableRadius);
        _distance = data.PlayableRadius * _radiusToDistanceMultiplier;
    }

    /// <summary>Runs after the game has placed its camera for this tick.</summary>
    protected override void LateUpdated()
    {
        if (_distance <= 0 || _cameraManager.MainCamera is not { } camera) return;
        var back = _animator.TimeBeforeDestruction;
        var left = _animator.AnimationDuration + back - _animator.Elapsed;
        var share = Ease.CubicInOut.At(Math.Min(_animator.Elapsed, left) / Math.Max(back, GameTime.TickSeconds));
        camera.Position = Vector3.Lerp(camera.Position, -camera.View.Forward * _distance, share);
    }
}
