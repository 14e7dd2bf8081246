namespace Quenvell.UI;

/// <summary>The most important news for a player who comes back. A press anywhere on the card leads there.</summary>
public sealed class Headline : SceneComponent
{
    private const double SecondsToRise = 0.6;

    [Content] private readonly SceneObject _picture = null!;
    [Content] private readonly Label _caption = null!;
    [Content] private readonly Button _goButton = null!;

    [Service] private readonly Tweens _tweens = null!;

    /// <inheritdoc cref="KeptPromise.Show"/>
    /// <param name="wasPromised">Whether the player was told of this before they left.</param>
    public void Show(Promise promise, Action<Action> leave, bool wasPromised)
    {
        Object.Get<KeptPromise>()!.Show(promise, leave);
        _caption.Text = wasPromised ? "AS PROMISED" : PromiseTexts.CaptionOf(promise.Kind);
        _goButton.Find<Label>("Text").Text = PromiseTexts.ButtonOf(promise.Kind);
    }

    protected override void Created() => ((Button)Object).Clicked += _goButton.Click;

    protected override void Enabled()
    {
        _picture.Scale = Vector3.Zero;
        _tweens.Value(0, 1, SecondsToRise, size => _picture.Scale = new Vector3(size), WhileEnabled).Eased(Ease.BackOut);
    }
}
