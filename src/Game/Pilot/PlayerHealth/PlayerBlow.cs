namespace Quenvell.Game;

/// <summary>Makes the pilot glow and plays a sound after damage.</summary>
public sealed class PlayerBlow : SceneComponent
{
    private const float Seconds = 0.33f;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly PilotPainter _painter = null!;
    [Service] private readonly GameTime _time = null!;

    private AudioSource _sound = null!;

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
