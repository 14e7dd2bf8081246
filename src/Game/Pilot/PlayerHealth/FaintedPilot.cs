/*
 * Draws the limp pilot between the death signal and the return signal. Faint stores the start time
 * and the pilot's offset from the camera, LateUpdated carries the place along with the camera, and
 * Draw blends the last two places for the current frame.
 */
namespace Quenvell.Game;

/// <summary>Shows the unconscious pilot, who drifts to the middle of the world with the camera until the player returns.</summary>
public sealed class FaintedPilot : DrawnComponent
{
    [Service] private readonly CameraComponentData _camera = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly PilotPainter _painter = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    /// <summary>
    /// Null while the pilot is awake, which turns off both the drawing and the following.
    /// </summary>
    private double? _faintedAt;
    private Vector3 _aside;
    private Vector3 _before;
    private Vector3 _place;

    public override void Draw(Frame frame)
    {
        if (_faintedAt is not { } start) return;
        var age = (float)(frame.Time - start);
        var pose = LimpPilot.PoseAt(Vector3.Lerp(_before, _place, frame.Part), PilotMotion.Front, age);
        // The cube keeps the glow faint until the tumble is strong: 0.5 gives 0.125.
        _painter.Hurt = MathF.Pow(LimpPilot.Tumble(age), 3);
        _painter.Draw(frame, pose, pose);
    }

    protected override void Created()
    {
        _signalBus.Subscribe<PlayerDeadSignal>(Faint, Object.Lifetime);
        _signalBus.Subscribe<PlayerRespawnSignal>(Awake, Object.Lifetime);
    }

    protected override void LateUpdated()
    {
        // The right side is evaluated first, so _before receives the old place.
        if (_faintedAt is not null) (_before, _place) = (_place, _camera.CameraCenterPosition + _aside);
    }

    private void Faint()
    {
        if (_player.GetPlayerPosition() is not { } place) return;
        _faintedAt = _time.Elapsed;
        _aside = place - _camera.CameraCenterPosition;
        // Both places start equal, so the first blend doesn't sweep in from an earlier faint.
        _before = place;
        _place = place;
        _painter.Trail.Clear();
    }

    private void Awake() => (_faintedAt, _painter.Hurt) = (null, 0);
}
