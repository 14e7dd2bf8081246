namespace Quenvell.UI;

/// <summary>
/// A card for something that the player can look forward to, with the gain and the time. If it is somewhere in the world, a press leads there.
/// </summary>
public sealed class DuePromise : SceneComponent
{
    [Content] private readonly SceneObject _picture = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly ResourceIcon _reward = null!;
    [Content] private readonly Label _moment = null!;
    [Content] private readonly Button _goButton = null!;
    [Content] private readonly Widget _arrow = null!;

    [Service] private readonly TimeProvider _clock = null!;
    [Service] private readonly WayToPromise _way = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private Promise? _promise;

    public void Show(Promise promise)
    {
        _promise = promise;
        _goButton.Interactable = _arrow.Active = promise.LeadsOut;
        _picture.Get<PromisePicture>()!.Show(promise);
        _name.Text = promise.Question.Length > 0 ? promise.Question : promise.Name;
        _reward.Show(promise.Reward);
        _moment.Text = promise.Kind == PromiseKindEnum.Income
            ? $"after {TimeUtils.ToLength(promise.SecondsLeft)} away" // The time begins when the player leaves.
            : $"{TellGain(promise)} {PromiseTexts.TellMoment(promise, _clock)}";
    }

    protected override void Created() => _goButton.Clicked += () =>
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _way.Take(_promise!);
    };

    private static string TellGain(Promise promise) =>
        promise.Kind == PromiseKindEnum.Universe ? promise.Gain : promise.Pay.Length > 0 ? promise.Pay : PromiseTexts.VerbOf(promise.Kind);
}
