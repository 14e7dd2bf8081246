/*
 * Holds the camera of the opening scene. A knock starts a tween that writes the field of view and
 * _shake, and Updated places the camera anew from _shake, so the shaking needs both. Reset ends
 * the knock and narrows the view again. The camera is on the stage only while the component is
 * enabled.
 */
namespace Quenvell.Game;

/// <summary>Shows only the capsule. Each knock shakes the picture and widens it, until the capsule bursts.</summary>
public sealed class SchrodingerCameraController : SceneComponent
{
    private const float FieldOfView = 30;
    private const float DegreesBackInSecond = 30;
    private static readonly Vector3 Target = new(0, -4.9f, 0);

    [Service] private readonly Stage _stage = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly Camera _camera = new() { FieldOfView = FieldOfView, IsAlone = true };
    private Tween? _kick;
    private float _shake;

    /// <summary>Degrees by which each knock widens the field of view.</summary>
    public float FovKickOnTapToBreak { get; set; } = 0.8f;

    /// <summary>Strength of the shaking, in world units.</summary>
    public float ShakeKickOnTapToBreak { get; set; } = 0.25f;

    public float KickDurationOnTapToBreak { get; set; } = 0.2f;

    public void PlayTapToOpen()
    {
        // Starts from the present view, so knocks add up: with a kick of 0.8, three finished
        // knocks lead from 30 to 30.8, 31.6 and 32.4 degrees.
        var view = _camera.FieldOfView;
        _kick = _tweens.Value(0, 1, KickDurationOnTapToBreak, Kick, Object.Lifetime).Eased(Ease.Linear);

        void Kick(float part)
        {
            // Half a sine wave: 0 at the start, full strength at the middle and 0 at the end, so
            // the picture comes to rest by itself.
            _shake = MathF.Sin(part * MathF.PI) * ShakeKickOnTapToBreak;
            _camera.FieldOfView = view + FovKickOnTapToBreak * part;
        }
    }

    public void Reset()
    {
        // A kick that still ran would go on writing the field of view against the tween below. A
        // stopped kick may leave some shaking behind, hence the 0.
        _kick?.Stop();
        _shake = 0;
        var wide = _camera.FieldOfView;
        // The time follows from the distance, so the speed is the same after any number of knocks:
        // from 32.4 back to 30 degrees takes 2.4 / 30 = 0.08 seconds.
        _tweens.Value(wide, FieldOfView, (wide - FieldOfView) / DegreesBackInSecond, view => _camera.FieldOfView = view, Object.Lifetime).Eased(Ease.Linear);
    }

    /// <summary>
    /// One bit for the layer of this object, for example 32 for layer 5. Objects to be seen here
    /// need the same layer.
    /// </summary>
    protected override void Created() => _camera.LayerMask = 1u << Object.Layer;

    protected override void Enabled()
    {
        // Placed before the stage gets the camera, so that it doesn't start from an unset
        // position.
        Place();
        _stage.Add(_camera);
    }

    protected override void Updated() => Place();

    protected override void Disabled() => _stage.Remove(_camera);

    private void Place()
    {
        var seconds = (float)_time.Elapsed;
        // The two axes swing at different speeds, each by at most _shake. With a _shake of 0 the
        // camera looks exactly at Target.
        var aside = new Vector3(MathF.Sin(seconds * 71), MathF.Cos(seconds * 83), 0) * _shake;
        new CameraRig(_camera) { Pitch = 9, Yaw = 0, Distance = 67, Target = Target + aside }.Jump();
    }
}
