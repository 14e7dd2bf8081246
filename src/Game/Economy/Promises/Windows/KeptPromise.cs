namespace Quenvell.UI;

/// <summary>Something that the player was promised and finds when he comes back, and the way there.</summary>
public sealed class KeptPromise : SceneComponent
{
    [Content] private readonly SceneObject _picture = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _gain = null!;
    [Content] private readonly Button _goButton = null!;

    private WayToPromise _way = null!;
    private Promise? _promise;
    private Action<Action>? _leave;

    public void Init(WayToPromise way) => _way = way;

    /// <param name="promise">What is there.</param>
    /// <param name="leave">Closes the window, then sets out.</param>
    public void Show(Promise promise, Action<Action> leave)
    {
        (_promise, _leave) = (promise, leave);
        _picture.Get<PromisePicture>()!.Show(promise);
        (_name.Text, _gain.Text) = (promise.Name, promise.Gain);
    }

    protected override void Created() => _goButton.Clicked += () => _leave!(() => _way.Take(_promise!));
}
