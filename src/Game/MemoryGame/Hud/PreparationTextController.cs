namespace Quenvell.MemoryGame.UI;

/// <summary>Tells the player to remember the cells. The text pops up beside the floor and pulses.</summary>
public sealed class PreparationTextController : SceneComponent
{
    private const float Large = 1.3f;
    private const float Beat = 1.08f;

    /// <summary>From this level on, the hint advises to start early, since that leaves more time for clicking.</summary>
    private const int LongWays = 3;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;

    [Service] private readonly MemoryGameStateModel _model = null!;
    [Service] private readonly MemoryGamePatience _patience = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;

    protected override void Created()
    {
        Object.Active = false;
        _signalBus.Subscribe<MemoryGameUIPreparationTextToggleSignal>(OnToggle, Object.Lifetime);
    }

    protected override void Enabled()
    {
        Object.Scale = Vector3.Zero;
        _tweens.Sequence(WhileEnabled)
            .Append(_tweens.Value(0, Large, 0.3, Grow, WhileEnabled).Eased(Ease.BackOut))
            .Append(_tweens.Value(Large, 1, 0.35, Grow, WhileEnabled))
            .Call(() => _tweens.Value(1, Beat, 0.75, Grow, WhileEnabled).Eased(Ease.QuadInOut).Swinging());
    }

    private void OnToggle(MemoryGameUIPreparationTextToggleSignal signal)
    {
        Object.Active = signal.State;
        _title.Text = $"Remember {signal.Count} tiles";
        _note.Text = _patience.IsEndless ? "Ready? Click tile 1, and the clock starts"
            : _model.Level < LongWays ? "The numbers vanish when the bar is empty" : "Click tile 1 early to have more time";
    }

    private void Grow(float size) => Object.Scale = new Vector3(size);
}
