namespace Quenvell.UI;

/// <summary>Something that is ready when the player comes back, and the way there.</summary>
public sealed class KeptPromise : SceneComponent
{
    [Content] private readonly SceneObject _picture = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly ResourceIcon _reward = null!;
    [Content] private readonly Label _gain = null!;
    [Content] private readonly Button _goButton = null!;

    [Service] private readonly WayToPromise _way = null!;

    private Promise? _promise;
    private Action<Action>? _leave;

    /// <param name="leave">Closes the window and begins the journey that it gets.</param>
    public void Show(Promise promise, Action<Action> leave)
    {
        (_promise, _leave) = (promise, leave);
        _picture.Get<PromisePicture>()!.Show(promise);
        (_name.Text, _gain.Text) = (PromiseTexts.TitleOf(promise), PromiseTexts.GainOf(promise));
        _reward.Show(promise.Reward);
    }

    protected override void Created() => _goButton.Clicked += () => _leave!(() => _way.Take(_promise!));
}
