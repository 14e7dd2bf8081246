/*
 * Sets the painter's glow to full on each damage signal and lets it fade evenly to 0 within 0.33
 * seconds.
 */
namespace Quenvell.Game;

/// <summary>Makes the pilot glow after damage.</summary>
public sealed class PlayerBlow : SceneComponent
{
    private const float Seconds = 0.33f;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly PilotPainter _painter = null!;
    [Service] private readonly GameTime _time = null!;

    protected override void Created() => _signalBus.Subscribe<ReceivedDamageSignal>(() => _painter.Hurt = 1, Object.Lifetime);

    /// <summary>
    /// A new hit during the fade starts again at 1 and doesn't add to the rest.
    /// </summary>
    protected override void Updated() => _painter.Hurt = Math.Max(0, _painter.Hurt - _time.Delta / Seconds);

    protected override void Destroyed() => _painter.Hurt = 0;
}
