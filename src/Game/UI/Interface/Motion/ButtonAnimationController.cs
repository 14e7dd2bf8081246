/*
 * Subscribes once, on creation, to the button's press and answers each one with two chained
 * tweens: to the target scale, then back to the scale recorded at creation.
 */
namespace Quenvell.UI;

/// <summary>Makes its button shrink for a moment when it is pressed.</summary>
public sealed class ButtonAnimationController : WidgetComponent<Button>
{
    [Service] private readonly Tweens _tweens = null!;

    private Vector3 _originalScale;

    public float ButtonScaleOutSeconds { get; set; } = 0.08f;

    /// <summary>
    /// An absolute scale, not a factor: a button created at scale 2 also goes to 0.9.
    /// </summary>
    public Vector3 ButtonScaleOutTargetScale { get; set; } = new(0.9f);

    public float ButtonScaleInSeconds { get; set; } = 0.14f;

    protected override void Created()
    {
        _originalScale = Object.Scale;
        if (Object is GenericButton button) button.PressEvent += Play;
        else Widget.Clicked += Play;
    }

    protected override void Disabled() => Object.Scale = _originalScale;

    private void Play()
    {
        // The subscription isn't removed on disabling, so presses are ignored here.
        if (!IsEnabled) return;
        _tweens.Stop(Object);
        _tweens.Scale(Object, ButtonScaleOutTargetScale, ButtonScaleOutSeconds)
            .WhenDone(() => _tweens.Scale(Object, _originalScale, ButtonScaleInSeconds).Eased(Ease.BackOut));
    }
}
