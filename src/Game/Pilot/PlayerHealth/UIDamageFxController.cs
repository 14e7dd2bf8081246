namespace Quenvell.UI;

/// <summary>Colours the edges of the screen and the ring around the pilot red after damage. More damage is shown longer and more strongly.</summary>
public sealed class UIDamageFxController : WidgetComponent
{
    private const float LeastSeen = 0.001f;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly Stage _stage = null!;

    private float _damageTime;

    /// <summary>Seconds of the effect for each point of damage.</summary>
    public float DamageToTime { get; set; } = 0.1f;

    public float MaxDamageTime { get; set; } = 0.2f;

    /// <summary>Remaining seconds at which the edges have their strongest colour.</summary>
    public float DamageTimeToOpacity { get; set; } = 0.5f;

    public float DamageTimeToOpacityEffectSharpness { get; set; } = 0.5f;

    protected override void Created() => _signalBus.Subscribe<ReceivedDamageSignal>(OnDamage, Object.Lifetime);

    protected override void Updated()
    {
        _damageTime = Math.Clamp(_damageTime - _time.Delta, 0, MaxDamageTime);
        var red = Widget.Alpha = MathF.Pow(_damageTime / DamageTimeToOpacity, DamageTimeToOpacityEffectSharpness);
        _stage.Values.Set("_PlayerDamage", red > LeastSeen ? 1f : 0f);
    }

    private void OnDamage(ReceivedDamageSignal signal) => _damageTime += DamageToTime * signal.Damage;
}
