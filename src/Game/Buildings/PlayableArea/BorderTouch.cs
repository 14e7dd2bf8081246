namespace Quenvell.UI;

/// <summary>Answers who flies against the border: light runs over it from there, and a note says what moves it.</summary>
public sealed class BorderTouch : DrawnComponent
{
    private const double WaveSeconds = 1.8, SecondsToNote = 0.4, SecondsToForget = 45;
    private const float WaveRadius = 34;

    /// <summary>After a longer break it is a new push.</summary>
    private const double Break = 0.25;

    /// <summary>Who steers along the border more than against it doesn't push.</summary>
    private const float LeastPush = 0.5f;

    private static readonly Vector3 Cyan = Light.FromColour(Palette.Cyan);

    private CameraModel _camera = null!;
    private PlayableAreaManager _area = null!;
    private WavePainter _waves = null!;
    private Stage _stage = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private Pin _pin = null!;
    private double _push = double.NegativeInfinity, _pushed = double.NegativeInfinity, _wave = double.NegativeInfinity, _told = double.NegativeInfinity;

    public void Init(CameraModel camera, PlayableAreaManager area, WavePainter waves, Stage stage, SignalBus signalBus, GameTime time) =>
        (_camera, _area, _waves, _stage, _signalBus, _time) = (camera, area, waves, stage, signalBus, time);

    public override void Draw(Frame frame)
    {
        if (_pin.Point is not { } place) return;
        var age = (float)Math.Min(WaveSeconds, frame.Time - _wave);
        _stage.Values.Set("_PlayableAreaTouch", new Vector4(place, age / (float)WaveSeconds));
        _waves.Draw(frame, place, WaveRadius, Cyan, 0.8f, age / (float)WaveSeconds);
    }

    protected override void Created()
    {
        _pin = Object.Get<Pin>()!;
        _camera.JoystickMovePerformed += OnSteer;
        Object.Lifetime.Ending += () => _camera.JoystickMovePerformed -= OnSteer;
    }

    private void OnSteer(Vector2 direction)
    {
        if (_area.VisibleRadius is not { } radius || _camera.InvokeCameraFollowPositionRequested() is not { } place) return;
        var (out_, now) = ((place with { Y = 0 }).Direction(), _time.Elapsed);
        if ((place with { Y = 0 }).Length() < _area.Reach - 1 || Vector3.Dot(OnGround(direction), out_) < LeastPush) return;
        if (now - _pushed > Break) _push = now;
        _pushed = now;
        if (now - _wave > WaveSeconds) (_wave, _pin.Point) = (now, PlayableAreaMediator.VisibleMiddle + out_ * radius + new Vector3(0, 0.3f, 0));
        if (now - _push < SecondsToNote || now - _told < SecondsToForget) return;
        _told = now;
        _signalBus.Fire(new RefusalSignal(
            _area.IsIncreaseStructureLevelAvailable ? "Only the horizon structure moves this border" : "Your universe can't grow any more", (Widget)Object));
    }

    private Vector3 OnGround(Vector2 direction) => _stage.Main is { View: var view }
        ? ((view.Right * direction.X + (view.Forward with { Y = 0 }).Direction() * direction.Y) with { Y = 0 }).Direction()
        : default;
}
