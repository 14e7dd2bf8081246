/*
 * Aims a camera at a point and moves it by signals: a zoom tween sets the distance of the rig, and
 * a shake tween sets two gains. LateUpdated turns these gains into an offset from the target in
 * each frame. Created makes the rig, so LookAt may only be called after it.
 */
namespace Quenvell.Intro;

/// <summary>The camera for the pictures of the intro, which can zoom and shake.</summary>
public sealed class IntroCameraController : SceneComponent
{
    /// <summary>Width of the shaking in world units, for a gain of 1.</summary>
    private const float Amplitude = 0.4f;

    /// <summary>
    /// Radians per unit of phase, across and up. The rates differ, so the path is no plain ellipse.
    /// </summary>
    private static readonly Vector2 Swing = new(24, 29);

    [Service] private readonly Stage _stage = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly Camera _camera = new() { FieldOfView = 30, IsAlone = true };
    private CameraRig _rig = null!;
    /// <summary>
    /// Zoom and shake tweens share this lifetime, so ending it stops both.
    /// </summary>
    private Lifetime _moves = new();
    private Vector3 _target;
    private float _amplitudeGain;
    private float _frequencyGain;
    private float _phase;

    public void LookAt(Vector3 target, float pitch, float yaw)
    {
        _target = target;
        _rig.Pitch = pitch;
        _rig.Yaw = yaw;
    }

    protected override void Created()
    {
        _rig = new CameraRig(_camera) { HalfLife = 0 };
        // A mask with one bit, so the camera draws just the layer of its own object: layer 5 gives
        // 32.
        _camera.LayerMask = 1u << Object.Layer;
        _signalBus.Subscribe<ZoomSignal>(OnIntroZoomSignal, Object.Lifetime);
        _signalBus.Subscribe<IntroCameraShakeSignal>(OnIntroCameraShakeSignal, Object.Lifetime);
        _signalBus.Subscribe<StopIntroCameraShakeSignal>(OnStopIntroCameraShakeSignal, Object.Lifetime);
    }

    protected override void Enabled() => _stage.Add(_camera);

    protected override void Disabled()
    {
        _moves.End();
        _stage.Remove(_camera);
    }

    protected override void LateUpdated()
    {
        // Summing up the phase lets the frequency gain change in mid-shake without a jump in
        // position.
        _phase += _frequencyGain * _time.Delta;
        // An amplitude gain of 0.5 moves the target by up to 0.2 units on each axis, and 0 leaves
        // it in place.
        _rig.Target = _target + new Vector3(MathF.Sin(_phase * Swing.X), MathF.Cos(_phase * Swing.Y), 0) * (Amplitude * _amplitudeGain);
        _rig.Tick(_time.Delta);
    }

    private void OnIntroZoomSignal(ZoomSignal signal) =>
        _tweens.Value(signal.StartValue, signal.EndValue, signal.Duration, distance => _rig.Distance = distance, _moves).Eased(Ease.Smooth);

    private void OnIntroCameraShakeSignal(IntroCameraShakeSignal signal)
    {
        var start = new Vector2(signal.StartAmplitudeGain, signal.StartFrequencyGain);
        var end = new Vector2(signal.EndAmplitudeGain, signal.EndFrequencyGain);
        _tweens.Value(start, end, signal.Duration, gains => (_amplitudeGain, _frequencyGain) = (gains.X, gains.Y), _moves).Eased(Ease.Smooth);
    }

    private void OnStopIntroCameraShakeSignal()
    {
        // The tweens have to end before the gains are cleared, or a running one would set them
        // again. Later signals need a fresh lifetime.
        _moves.End();
        _moves = new Lifetime();
        _amplitudeGain = 0;
        _frequencyGain = 0;
    }
}
