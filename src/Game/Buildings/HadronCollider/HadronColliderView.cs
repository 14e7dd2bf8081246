namespace Quenvell.Game;

/// <summary>Shows the collider. While it works, its magnets circle, and its guns turn to a new direction for each shot.</summary>
public sealed class HadronColliderView : MachineView
{
    private const float FireInterval = 1.2f;
    private const float Recoil = 3.8f;
    private const float RecoilSeconds = 0.06f;

    /// <summary>Share of the time between two shots in which the guns turn. They rest for a moment before.</summary>
    private const float PartToTurn = 1 / 1.05f;

    private const float SecondsToCollision = 0.1f;

    /// <summary>Seconds in which the hum rises to its full volume or fades away.</summary>
    private const float SecondsToHum = 2;

    [Content] private readonly AudioSource _hum = null!;
    [Content] private readonly AudioSource _fire = null!;
    [Content] private readonly AudioSource _collision = null!;

    [Service] private readonly HadronColliderPainter _painter = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly SeededRandom _random = new(1);
    private double _shotAt = double.NegativeInfinity;

    /// <summary>Seconds of work since the last shot.</summary>
    private float _aimed;

    private float _angle;
    private float _nextAngle;
    private float _volume;

    protected override Mesh Model => _painter.Body;

    protected override float Height => HadronColliderPainter.Height;

    protected override void DrawBuilt(Frame frame)
    {
        var way = Ease.Smooth.At(Math.Clamp((_aimed / FireInterval - 1 + PartToTurn) / PartToTurn, 0, 1));
        var sinceShot = (float)Math.Clamp(frame.Time - _shotAt, 0, FireInterval);
        var recoil = Recoil * Math.Clamp(1 - sinceShot / RecoilSeconds, 0, 1);
        _painter.Draw(frame, Place, new HadronColliderPose(Clock, float.Lerp(_angle, _nextAngle, way), recoil, sinceShot, Work));
    }

    protected override void Updated()
    {
        base.Updated();
        _volume = IsBuilt ? _volume.Toward(IsWorking ? 1 : 0, _time.Delta / SecondsToHum) : 0;
        _hum.Volume = _volume;
        if (_volume > 0 && !_hum.IsPlaying) _hum.Play();
        else if (_volume == 0 && _hum.IsPlaying) _hum.Stop();
    }

    protected override void Run(float seconds)
    {
        _aimed += seconds;
        if (_aimed < FireInterval) return;
        _aimed -= FireInterval;
        _angle = _nextAngle;
        _nextAngle = _random.Between(-360, 360);
        if (IsBuilt) _waits.Start(Shoot);
    }

    private async Task Shoot()
    {
        _shotAt = _time.Elapsed;
        _fire.Play();
        await _waits.Seconds(SecondsToCollision, WhileEnabled);
        _collision.Play();
    }
}
