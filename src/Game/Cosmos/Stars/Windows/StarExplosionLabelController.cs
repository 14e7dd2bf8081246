namespace Quenvell.UI;

/// <summary>Shows a line of text about an exploding star.</summary>
public sealed class StarExplosionLabelController : SceneComponent, IOpenedBy<StarExplosionLabelWindowSignal>
{
    [Content] private readonly Label _text = null!;

    public void Open(StarExplosionLabelWindowSignal signal) => _text.Text = signal.Text;
}
