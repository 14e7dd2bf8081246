/*
 * Each update compares FoldedCards.AreFolded with the opener's active state, which doubles as the
 * card's own state, and switches the parts only if they differ.
 */
namespace Quenvell.UI;

/// <summary>Shrinks a card to its name while cards are folded. A press on the name opens it.</summary>
public sealed class FoldsFarAway : WidgetComponent
{
    [Content] private readonly SceneObject _head = null!;
    [Content] private readonly SceneObject _pointer = null!;
    [Content] private readonly Button _opener = null!;

    private FoldedCards _cards = null!;
    private Fit _fit;

    public bool IsFolded => _opener.Active;

    public void Init(FoldedCards cards) => _cards = cards;

    protected override void Created()
    {
        _fit = Widget.Fit;
        // Init must have run by now, because the handler is bound to the FoldedCards instance
        // here.
        _opener.Clicked += _cards.Open;
    }

    protected override void Updated()
    {
        var isFolded = _cards.AreFolded;
        if (isFolded == IsFolded) return;
        Widget.Fit = isFolded ? Fit.Both : _fit;
        foreach (var part in Object.Children)
        {
            // Folded, only the opener is turned on; unfolded, everything but the opener.
            if (part != _head && part != _pointer) part.Active = part == _opener == isFolded;
        }
    }
}
