namespace Quenvell.UI;

/// <summary>
/// Reacts when a player flies against the border. Light runs over the border, and a note tells how it can grow. Players who fly on at the edge of a solar
/// system come out into its sector.
/// </summary>
public sealed class BorderTouch : DrawnComponent
{
    private const double WaveSeconds = 1.8;

    /// <summary>Radius of the wave on the ground, relative to the distance of the camera.</summary>
    private const float WaveRadius = 0.17f;

    /// <summary>
    /// Seconds: the longest break within one push, the duration of a push until the note appears, and the time until the note can appear again.
    /// </summary>
    private const double LongestBreak = 0.25, SecondsToNote = 0.4, SecondsToForget = 45;

    /// <summary>A player who only grazes the edge of a solar system stays there.</summary>
    private const double SecondsToLeave = 1;

    /// <summary>If another note replaces this one sooner, the player can't have read it.</summary>
    private const double SecondsToRead = 4;

    /// <summary>Flying along the border doesn't count. At least this share of the direction must point outwards.</summary>
    private const float LeastPush = 0.5f;

    private static readonly Vector3 Cyan = Light.FromColour(Palette.Cyan);

    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly FlightBorders _borders = null!;
    [Service] private readonly BorderAdvice _advice = null!;
    [Service] private readonly WayToSector _wayOut = null!;
    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly WavePainter _waves = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Pin _pin = null!;
    private float _distance;
    private double _pushBegan;
    private double _pushedAt = double.NegativeInfinity;
    private double _waveBegan = double.NegativeInfinity;
    private double _toldAt = double.NegativeInfinity;

    public override void Draw(Frame frame)
    {
        if (_pin.Point is not { } place) return;
        var age = (float)Math.Min(WaveSeconds, frame.Time - _waveBegan);
        _stage.Values.Set("_PlayableAreaTouch", new Vector4(place, age / (float)WaveSeconds));
        _waves.Draw(frame, place, WaveRadius * _distance, Cyan, 0.8f, age / (float)WaveSeconds);
    }

    protected override void Created()
    {
        _pin = Object.Get<Pin>()!;
        _camera.JoystickMovePerformed += OnSteer;
        _signalBus.Subscribe<NoteSignal>(OnNote, Object.Lifetime);
    }

    protected override void Destroyed()
    {
        _camera.JoystickMovePerformed -= OnSteer;
    }

    private void OnSteer(Vector2 direction)
    {
        if (FindTouched() is not var (border, outwards) || Vector3.Dot(CameraGround.WayOf(direction).Direction(), outwards) < LeastPush) return;
        var now = _time.Elapsed;
        if (now - _pushedAt > LongestBreak) _pushBegan = now;
        _pushedAt = now;
        ShowWave(border, outwards);
        if (now - _pushBegan < SecondsToNote) return;
        if (!_wayOut.IsOpen) Tell();
        else if (now - _pushBegan >= SecondsToLeave && _freedom.CanSetOut) Leave(now);
    }

    private void Leave(double now)
    {
        _pushBegan = now;
        _wayOut.Take();
    }

    /// <summary>Lets the next push show the note again if another one has replaced it too soon.</summary>
    private void OnNote(NoteSignal signal)
    {
        if (signal.Beside != Object && _time.Elapsed - _toldAt < SecondsToRead) _toldAt = double.NegativeInfinity;
    }

    /// <summary>Returns the border and the direction outwards if the player is at a border.</summary>
    private (FlightBorder Border, Vector3 Outwards)? FindTouched()
    {
        if (_stage.Main is not { } camera || _camera.InvokeCameraFollowPositionRequested() is not { } place) return null;
        _distance = Vector3.Distance(camera.View.Position, place);
        if (_borders.Find(_distance) is not { } border) return null;
        var fromMiddle = (place - border.Middle).Flat();
        return fromMiddle.Length() < border.Reach - 1 ? null : (border, fromMiddle.Direction());
    }

    private void ShowWave(in FlightBorder border, Vector3 outwards)
    {
        if (_time.Elapsed - _waveBegan > WaveSeconds)
            (_waveBegan, _pin.Point) = (_time.Elapsed, border.SeenMiddle + outwards * border.SeenRadius + new Vector3(0, 0.3f, 0));
    }

    private void Tell()
    {
        if (_time.Elapsed - _toldAt < SecondsToForget || _advice.Find() is not var (text, way)) return;
        _toldAt = _time.Elapsed;
        _signalBus.Fire(new NoteSignal(text, (Widget)Object, way));
    }
}
