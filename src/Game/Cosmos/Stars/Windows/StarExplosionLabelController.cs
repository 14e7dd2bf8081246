/*
 * Open sets the text, and each enabling plays one sequence that grows the sign, holds it and
 * shrinks it again, 4.2 seconds in all.
 */
namespace Quenvell.UI;

/// <summary>Shows a line of text about an exploding star for a few seconds.</summary>
public sealed class StarExplosionLabelController : SceneComponent, IOpenedBy<StarExplosionLabelWindowSignal>
{
    private const double SecondsToGrow = 0.7;
    private const double SecondsToStay = 3;
    private const double SecondsToShrink = 0.5;

    [Content] private readonly Widget _sign = null!;
    [Content] private readonly Label _text = null!;

    [Service] private readonly Tweens _tweens = null!;

    public void Open(StarExplosionLabelWindowSignal signal) => _text.Text = signal.Text;

    protected override void Enabled()
    {
        // The sign has to start at zero, or it would show at its former size before growing.
        _sign.Scale = Vector3.Zero;
        _tweens.Sequence(WhileEnabled).Append(_tweens.Scale(_sign, Vector3.One, SecondsToGrow)).Wait(SecondsToStay)
            .Append(_tweens.Scale(_sign, Vector3.Zero, SecondsToShrink));
    }
}
