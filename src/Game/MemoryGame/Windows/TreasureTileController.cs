/*
 * Created remembers the icon of the back, and Show restores it, stores the click listener and
 * starts the pulsing. Reveal stops the pulse and turns the tile to the face of its size. Each of
 * them stops the running tween first, since two tweens would fight over the same scale.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>A tile of the treasure round. It pulses until it is turned.</summary>
public sealed class TreasureTileController : WidgetComponent<Button>
{
    private const float Breath = 1.04f;

    [Content] private readonly Image _icon = null!;

    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly SeededRandom _random = null!;

    private Action? _listener;
    /// <summary>
    /// Saved once in Created, before ShowFace can overwrite the icon, so that Show can bring the
    /// back again in a later round.
    /// </summary>
    private (Sprite? Sprite, Gradient Tint) _back;

    /// <summary>Shows the back of the tile.</summary>
    public void Show(Action turn)
    {
        _listener = turn;
        _tweens.Stop(Object);
        _styles.Apply(Object, "button.violet");
        _icon.Sprite = _back.Sprite;
        _icon.Tint = _back.Tint;
        Object.Scale = Vector3.One;
        // One swing lasts between 1.1 and 1.5 seconds, so the tiles do not pulse in step.
        _tweens.Scale(Object, new Vector3(Breath), 1 + _random.Between(0.1f, 0.5f)).Eased(Ease.QuadInOut).Swinging();
    }

    public void Reveal(TreasureGameRewardType size, float seconds)
    {
        _tweens.Stop(Object);
        // The face is swapped while the width is 0 and the change cannot be seen. With 0.6
        // seconds, the tile narrows for 0.3 and widens for 0.3.
        _tweens.Sequence(WhileEnabled)
            .Append(_tweens.Scale(Object, new Vector3(0, 1, 1), seconds / 2).Eased(Ease.QuadIn))
            .Call(() => ShowFace(TreasureLook.Of(size)))
            .Append(_tweens.Scale(Object, Vector3.One, seconds / 2).Eased(Ease.BackOut));
    }

    protected override void Created()
    {
        _back = (_icon.Sprite, _icon.Tint);
        // Subscribed once and calls whichever listener is current, so repeated calls of Show do
        // not pile up handlers.
        Widget.Clicked += () => _listener?.Invoke();
    }

    private void ShowFace(TreasureLook look)
    {
        _styles.Apply(Object, look.Style);
        _icon.Sprite = new NamedSprite(look.Sign);
        _icon.Tint = Colour.White;
    }
}
