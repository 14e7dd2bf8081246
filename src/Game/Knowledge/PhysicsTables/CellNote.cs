namespace Quenvell.Game;

/// <summary>Explains a cell that has no window yet: what it is, and how to find it.</summary>
public sealed class CellNote : ButtonNote
{
    /// <summary>Pixels per tick. The note is hidden when the player drags the table faster than this.</summary>
    private const float SmallestPull = 3;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _text = null!;

    private SignalBus _signalBus = null!;

    protected override double SecondsToRead => 2 + 0.06 * _text.Text.Length;

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    /// <param name="standsAbove">Whether the note stands above the cell, since the cells below are more important.</param>
    /// <param name="standsBeside">Whether the note stands on the right of the cell.</param>
    public void Show(string title, string text, Widget cell, bool standsAbove, bool standsBeside)
    {
        _title.Text = title;
        _text.Text = text;
        (StandsAbove, StandsBeside) = (standsAbove, standsBeside);
        ShowBeside(cell);
    }

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<PhysicsTableSwipeSignal>(OnSwipe, Object.Lifetime);
    }

    private void OnSwipe(PhysicsTableSwipeSignal signal)
    {
        if (signal.Delta.Length() > SmallestPull) Hide();
    }
}
