/*
 * Shows one promise as a wrapped card and reveals it on the first press. Init must supply the
 * services before a press, and Show must set the promise before the card is enabled, because
 * Enabled chooses between wrapping and content.
 */
namespace Quenvell.UI;

/// <summary>Something new that the player finds when he comes back. It is wrapped until he presses it.</summary>
public sealed class Present : SceneComponent
{
    private const double SecondsToUnfold = 0.6;

    [Content] private readonly Widget _wrapping = null!;
    [Content] private readonly Widget _inside = null!;
    [Content] private readonly SceneObject _picture = null!;
    [Content] private readonly Label _caption = null!;

    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private Promise? _promise;
    /// <summary>
    /// The promise that was unwrapped last. It lives only as long as this component and isn't
    /// saved.
    /// </summary>
    private Promise? _seen;

    public void Init(SignalBus signalBus, Tweens tweens) => (_signalBus, _tweens) = (signalBus, tweens);

    /// <inheritdoc cref="KeptPromise.Show"/>
    public void Show(Promise promise, Action<Action> leave)
    {
        Object.Get<KeptPromise>()!.Show(promise, leave);
        _caption.Text = PromiseTexts.CaptionOf(promise.Kind);
        _promise = promise;
    }

    protected override void Created() => ((Button)_wrapping).Clicked += Unwrap;

    protected override void Enabled()
    {
        // Promises are records and compare by value, so an equal promise from a later search stays
        // open, while one with any changed value, such as the amount, is wrapped again.
        _inside.Active = _promise == _seen; // He has looked at it and left it there.
        _wrapping.Active = !_inside.Active;
        (_inside.Alpha, _picture.Scale) = (1, Vector3.One);
    }

    private void Unwrap()
    {
        (_wrapping.Active, _inside.Active, _seen) = (false, true, _promise);
        _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.CollectRewards });
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = (Widget)Object });
        // Fades in from 0 while the picture grows from a fifth of its size. Enabled sets both to
        // their full values, so an unfolding cut short leaves nothing half visible.
        _tweens.Value(0, 1, SecondsToUnfold, alpha => _inside.Alpha = alpha, WhileEnabled);
        _tweens.Value(0.2f, 1, SecondsToUnfold, size => _picture.Scale = new Vector3(size), WhileEnabled).Eased(Ease.BackOut);
    }
}
