/*
 * Plays a short animation each time its object is activated: the text grows for 0.3 seconds,
 * shrinks for 0.25 and then deactivates its object. The signal only has to switch it on.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>A text that pops up beside the floor when the time for looking is over, and disappears again.</summary>
public sealed class StartTextBounceController : SceneComponent
{
    private const float Large = 1.6f;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;

    protected override void Created()
    {
        Object.Active = false;
        _signalBus.Subscribe<MemoryGameUIStartTextToggleSignal>(OnToggle, Object.Lifetime);
    }

    protected override void Enabled() => _tweens.Sequence(WhileEnabled)
        .Append(_tweens.Value(0, Large, 0.3, Grow, WhileEnabled).Eased(Ease.BackOut))
        .Append(_tweens.Value(Large, 0, 0.25, Grow, WhileEnabled).Eased(Ease.QuadIn))
        .Call(() => Object.Active = false);

    private void OnToggle(MemoryGameUIStartTextToggleSignal signal)
    {
        // Switching off first makes Enabled run again, so a signal that comes while the text is
        // still visible restarts the animation.
        Object.Active = false;
        Object.Active = signal.State;
    }

    private void Grow(float size) => Object.Scale = new Vector3(size);
}
