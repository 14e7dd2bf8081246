namespace Quenvell.Game;

/// <summary>Explains a cell that has no window yet: what it is, and how to find it.</summary>
public sealed class CellNote : ButtonNote
{
    /// <summary>Pixels per tick. The note is hidden when the player drags the table faster than this.</summary>
    private const float SmallestPull = 3;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _text = null!;

    [Service] private readonly SignalBus _signalBus = null!;

    protected override double SecondsToRead => 2 + 0.06 * _text.Text.Length;

    public void Show(string title, string text, Widget cell, NoteSideEnum side)
    {
        _title.Text = title;
        _text.Text = text;
        ShowBeside(cell, side);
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
