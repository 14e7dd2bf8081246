namespace Quenvell.UI;

/// <summary>Reacts when a player flies against the border. Light runs over the border, and a note tells how to move it.</summary>
public sealed class BorderTouch : DrawnComponent
{
    private const double WaveSeconds = 1.8;
    private const float WaveRadius = 34;

    /// <summary>
    /// Seconds: the longest break within one push, the duration of a push until the note appears, and the time until the note can appear again.
    /// </summary>
    private const double LongestBreak = 0.25, SecondsToNote = 0.4, SecondsToForget = 45;

    /// <summary>Flying along the border doesn't count. At least this share of the direction must point outwards.</summary>
    private const float LeastPush = 0.5f;

    private static readonly Vector3 Cyan = Light.FromColour(Palette.Cyan);

    private CameraModel _camera = null!;
    private PlayableAreaManager _area = null!;
    private WavePainter _waves = null!;
    private Stage _stage = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private Pin _pin = null!;
    private double _pushBegan;
    private double _pushedAt = double.NegativeInfinity;
    private double _waveBegan = double.NegativeInfinity;
    private double _toldAt = double.NegativeInfinity;

    public void Init(CameraModel camera, PlayableAreaManager area, WavePainter waves, Stage stage, SignalBus signalBus, GameTime time) =>
        (_camera, _area, _waves, _stage, _signalBus, _time) = (camera, area, waves, stage, signalBus, time);

    public override void Draw(Frame frame)
    {
        if (_pin.Point is not { } place) return;
        var age = (float)Math.Min(WaveSeconds, frame.Time - _waveBegan);
        _stage.Values.Set("_PlayableAreaTouch", new Vector4(place, age / (float)WaveSeconds));
        _waves.Draw(frame, place, WaveRadius, Cyan, 0.8f, age / (float)WaveSeconds);
    }

    protected override void Created()
    {
        _pin = Object.Get<Pin>()!;
        _camera.JoystickMovePerformed += OnSteer;
    }

    protected override void Destroyed() => _camera.JoystickMovePerformed -= OnSteer;

    private void OnSteer(Vector2 direction)
    {
        if (_area.VisibleRadius is not { } radius || _camera.InvokeCameraFollowPositionRequested() is not { } place) return;
        var fromMiddle = place.Flat();
        var now = _time.Elapsed;
        var outwards = fromMiddle.Direction();
        if (fromMiddle.Length() < _area.Reach - 1 || Vector3.Dot(OnGround(direction), outwards) < LeastPush) return;
        if (now - _pushedAt > LongestBreak) _pushBegan = now;
        _pushedAt = now;
        if (now - _waveBegan > WaveSeconds)
            (_waveBegan, _pin.Point) = (now, PlayableAreaMediator.VisibleMiddle + outwards * radius + new Vector3(0, 0.3f, 0));
        if (now - _pushBegan < SecondsToNote || now - _toldAt < SecondsToForget) return;
        _toldAt = now;
        var reason = _area.IsIncreaseStructureLevelAvailable
            ? "Your universe ends here, until a horizon structure widens it"
            : "Your universe can't grow any more";
        _signalBus.Fire(new RefusalSignal(reason, (Widget)Object));
    }

    private Vector3 OnGround(Vector2 direction) => _stage.Main is { View: var view }
        ? (view.Right * direction.X + view.Forward.Flat().Direction() * direction.Y).Flat().Direction()
        : default;
}
