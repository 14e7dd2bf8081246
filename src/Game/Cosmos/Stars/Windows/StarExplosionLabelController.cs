namespace Quenvell.UI;

/// <summary>Says over the picture what happens to the star.</summary>
public sealed class StarExplosionLabelController : SceneComponent, IOpenedBy<StarExplosionLabelWindowSignal>
{
    [Content] private readonly Label _text = null!;

    public void Open(StarExplosionLabelWindowSignal signal) => _text.Text = signal.Text;
}
