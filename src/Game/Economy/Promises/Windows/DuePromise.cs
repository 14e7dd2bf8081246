namespace Quenvell.UI;

/// <summary>A card for something that the player can look forward to, with the gain and the time.</summary>
public sealed class DuePromise : SceneComponent
{
    [Content] private readonly SceneObject _picture = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly ResourceIcon _reward = null!;
    [Content] private readonly Label _moment = null!;

    private TimeProvider _clock = null!;

    public void Init(TimeProvider clock) => _clock = clock;

    public void Show(Promise promise)
    {
        _picture.Get<PromisePicture>()!.Show(promise);
        _name.Text = promise.Question.Length > 0 ? promise.Question : promise.Name;
        _reward.Show(promise.Reward);
        _moment.Text = promise.Kind == PromiseKindEnum.Income
            ? $"after {TimeUtils.ToLength(promise.SecondsLeft)} away" // The time begins when the player leaves.
            : $"{(promise.Pay.Length > 0 ? promise.Pay : PromiseTexts.VerbOf(promise.Kind))} {_clock.TellMoment(promise.SecondsLeft)}";
    }
}
