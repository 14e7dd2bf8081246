namespace Quenvell.MemoryGame.UI;

/// <summary>Reminds the player to remember the way while he may look at it: it leaps into sight, goes aside and beats there.</summary>
public sealed class PreparationTextController : SceneComponent
{
    private const float Large = 1.7f;
    private const float Beat = 1.15f;

    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;

    /// <summary>Where it leaps, from where it rests.</summary>
    public Vector2 LeapsAt { get; set; } = new(480, 0);

    public void Init(SignalBus signalBus, Tweens tweens) => (_signalBus, _tweens) = (signalBus, tweens);

    protected override void Created()
    {
        Object.Active = false;
        _signalBus.Subscribe<MemoryGameUIPreparationTextToggleSignal>(signal => Object.Active = signal.State, Object.Lifetime);
    }

    protected override void Enabled()
    {
        (Object.Position, Object.Scale) = (new Vector3(LeapsAt, 0), Vector3.Zero);
        _tweens.Sequence(WhileEnabled)
            .Append(_tweens.Value(0, Large, 0.3, Grow, WhileEnabled).Eased(Ease.BackOut))
            .Append(_tweens.Value(Large, 1, 0.35, Grow, WhileEnabled))
            .Beside(_tweens.Value(Object.Position, Vector3.Zero, 0.5, place => Object.Position = place, WhileEnabled).Eased(Ease.QuadInOut))
            .Call(() => _tweens.Value(1, Beat, 0.75, Grow, WhileEnabled).Eased(Ease.QuadInOut).Swinging());
    }

    private void Grow(float size) => Object.Scale = new Vector3(size);
}
