namespace Quenvell.Game;

/// <summary>Makes the pilot glow and plays a sound after damage.</summary>
public sealed class PlayerBlow : SceneComponent
{
    private const float Seconds = 0.33f;

    private SignalBus _signalBus = null!;
    private PilotPainter _painter = null!;
    private GameTime _time = null!;
    private AudioSource _sound = null!;

    public void Init(SignalBus signalBus, PilotPainter painter, GameTime time) => (_signalBus, _painter, _time) = (signalBus, painter, time);

    protected override void Created()
    {
        _sound = Object.Get<AudioSource>()!;
        _signalBus.Subscribe<ReceivedDamageSignal>(OnDamage, Object.Lifetime);
    }

    protected override void Updated() => _painter.Hurt = Math.Max(0, _painter.Hurt - _time.Delta / Seconds);

    protected override void Destroyed() => _painter.Hurt = 0;

    private void OnDamage()
    {
        if (!_sound.IsPlaying) _sound.Play(); // Several hits at once make only one sound.
        _painter.Hurt = 1;
    }
}
