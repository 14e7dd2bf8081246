namespace Quenvell.UI;

/// <summary>A visit of the guide, who brings a small gift for a video. The card slides in, waits for a press, and leaves after some time.</summary>
public sealed class RewardedVideoWindowController : WidgetComponent<Button>
{
    private const double SlidingTime = 0.35;

    private static readonly Vector3 HiddenWindowPosition = new(-300, 0, 0);

    [Content] private readonly ResourceIcon _singleReward = null!;
    [Content] private readonly Label _rewardQuantity = null!;
    [Content] private readonly RingGauge _timeSlider = null!;

    [Service] private readonly RewardedVideoManager _manager = null!;
    [Service] private readonly RandomGiftTimes _times = null!;
    [Service] private readonly RandomRewardedVideoRewardsSO _settings = null!;
    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private float _secondsLeft;

    protected override void Created()
    {
        Widget.Clicked += HideImmediately;
        Object.Get<AdButton>()!.Rewarded += Pay;
        HideImmediately();
        _times.Begin(Offer, Object.Lifetime);
    }

    protected override void Updated()
    {
        if (_secondsLeft <= 0 || !_freedom.CanGo) return; // The time stops while something else needs the player's attention.
        _secondsLeft -= _time.Delta;
        _timeSlider.Value = _secondsLeft / (_settings.ReactionTime + 1);
        if (_secondsLeft > 0) return;
        Widget.CatchesPointer = _times.IsOffered = false;
        _tweens.Move(Object, HiddenWindowPosition, SlidingTime).Eased(Ease.QuartIn).WhenDone(HideImmediately);
        _times.CountToNext();
    }

    private void Offer()
    {
        var (resource, amount) = _manager.MakeOffer();
        if (_times.Admit()) SlideIn(resource, amount);
    }

    private void SlideIn(ResourceTypeEnum resource, double amount)
    {
        _singleReward.Resource = resource;
        _rewardQuantity.Text = $"+{NumberUtils.ToShortScale(amount)}";
        _secondsLeft = _settings.ReactionTime + 1;
        _timeSlider.Jump(1);
        _tweens.Stop(Object);
        Object.Active = true;
        Widget.CatchesPointer = _times.IsOffered = true;
        _tweens.Move(Object, Vector3.Zero, SlidingTime).Eased(Ease.QuartOut);
    }

    private void HideImmediately()
    {
        _tweens.Stop(Object);
        _secondsLeft = 0;
        _times.IsOffered = false;
        Object.Position = HiddenWindowPosition;
        Object.Active = false;
    }

    private void Pay()
    {
        _manager.Pay();
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [_singleReward.Resource], EmitterRect = (Widget)Object.Parent! });
    }
}
