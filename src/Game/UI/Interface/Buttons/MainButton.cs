namespace Quenvell.UI;

/// <summary>
/// Chooses the button that Enter and Space press while the player has chosen none. Each <see cref="PressedByKeys"/> offers its button in every tick in which the
/// player sees it uncovered. Buttons that can be used come first, and of those the first in the card or window.
/// </summary>
public sealed class MainButton(IHost host, KeyPointer keys) : ITickable
{
    private Button? _best;
    private int _rank;
    private bool _usesKeys;

    /// <summary>The best of the buttons that were offered in the last tick, or null.</summary>
    public Button? Now { get; private set; }

    /// <summary>Whether the button shows its key. Players who use only the mouse don't need that.</summary>
    public bool IsNamed => _usesKeys && (keys.Chosen is null || keys.Chosen == Now);

    public void Tick()
    {
        (Now, _best, _rank) = (_best, null, 0);
        foreach (ref readonly var input in host.Events)
        {
            if (input.Kind == InputEventKind.PointerDown) _usesKeys = false;
            else if (input.Kind == InputEventKind.KeyDown) _usesKeys = input.Key < Key.PadSouth;
        }
    }

    /// <param name="comesLast">Whether any other button that can be used is better.</param>
    public void Offer(Button button, bool comesLast)
    {
        var rank = !button.IsInteractable ? 1 : comesLast ? 2 : 3;
        if (rank > _rank) (_best, _rank) = (button, rank);
    }
}
