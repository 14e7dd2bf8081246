namespace Quenvell.MemoryGame.UI;

/// <summary>Tells the player to remember the cells. The text pops up beside the floor and pulses.</summary>
public sealed class PreparationTextController : SceneComponent
{
    private const float Large = 1.3f;
    private const float Beat = 1.15f;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;

    protected override void Created()
    {
        Object.Active = false;
        _signalBus.Subscribe<MemoryGameUIPreparationTextToggleSignal>(signal => Object.Active = signal.State, Object.Lifetime);
    }

    protected override void Enabled()
    {
        Object.Scale = Vector3.Zero;
        _tweens.Sequence(WhileEnabled)
            .Append(_tweens.Value(0, Large, 0.3, Grow, WhileEnabled).Eased(Ease.BackOut))
            .Append(_tweens.Value(Large, 1, 0.35, Grow, WhileEnabled))
            .Call(() => _tweens.Value(1, Beat, 0.75, Grow, WhileEnabled).Eased(Ease.QuadInOut).Swinging());
    }

    private void Grow(float size) => Object.Scale = new Vector3(size);
}
