namespace Quenvell.UI;

/// <summary>
/// Chooses the button that Enter and Space press while the player has chosen none. Each <see cref="PressedByKeys"/> offers its button in every tick in which
/// nothing covers it. Buttons that can be used come first, and of those the first in the card or window. Between several options it chooses none.
/// </summary>
public sealed class MainButton(IHost host, KeyPointer keys) : ITickable
{
    private Button? _best;
    private int _rank;
    private bool _isChoice;
    private bool _isOpen; // Whether another choice is as good as the best button.
    private bool _usesKeys;

    /// <summary>The best of the buttons that were offered in the last tick, or null.</summary>
    public Button? Now { get; private set; }

    /// <summary>Whether the button shows its key. Players who use only the mouse don't need that.</summary>
    public bool IsNamed => _usesKeys && (keys.Chosen is null || keys.Chosen == Now);

    public void Tick()
    {
        (Now, _best, _rank, _isOpen) = (_isOpen ? null : _best, null, 0, false);
        foreach (ref readonly var input in host.Events)
        {
            if (input.Kind == InputEventKind.PointerDown) _usesKeys = false;
            else if (input.Kind == InputEventKind.KeyDown) _usesKeys = input.Key < Key.PadSouth;
        }
    }

    /// <param name="comesLast">Whether any other button that can be used is better.</param>
    /// <param name="isChoice">Whether the button stands for one of several options, which the player should compare.</param>
    public void Offer(Button button, bool comesLast, bool isChoice)
    {
        var rank = !button.IsInteractable ? 1 : comesLast ? 2 : 3;
        if (rank > _rank) (_best, _rank, _isChoice, _isOpen) = (button, rank, isChoice, false);
        else if (rank == _rank) _isOpen |= isChoice && _isChoice;
    }
}
