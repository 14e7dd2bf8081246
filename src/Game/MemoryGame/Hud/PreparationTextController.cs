namespace Quenvell.MemoryGame.UI;

/// <summary>Tells the player to remember the cells. The text pops up near the floor, moves aside and pulses.</summary>
public sealed class PreparationTextController : SceneComponent
{
    private const float Large = 1.3f;
    private const float Beat = 1.15f;

    /// <summary>Where the text pops up, seen from its final place.</summary>
    private static readonly Vector3 NearFloor = new(170, 0, 0);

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
        Object.Position = NearFloor;
        _tweens.Sequence(WhileEnabled)
            .Append(_tweens.Value(0, Large, 0.3, Grow, WhileEnabled).Eased(Ease.BackOut))
            .Append(_tweens.Value(Large, 1, 0.35, Grow, WhileEnabled))
            .Beside(_tweens.Move(Object, Vector3.Zero, 0.6).Eased(Ease.QuadInOut))
            .Call(() => _tweens.Value(1, Beat, 0.75, Grow, WhileEnabled).Eased(Ease.QuadInOut).Swinging());
    }

    private void Grow(float size) => Object.Scale = new Vector3(size);
}
