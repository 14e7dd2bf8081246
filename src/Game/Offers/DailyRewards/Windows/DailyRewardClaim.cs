namespace Quenvell.UI;

/// <summary>Two buttons that claim today's reward, either once or twice after a video.</summary>
public sealed class DailyRewardClaim : SceneComponent
{
    [Content] private readonly Button _button = null!;
    [Content] private readonly AdButton _adButton = null!;

    [Service] private readonly DailyRewardsManager _dailyRewards = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _button.Clicked += () => Claim(1);
        _adButton.Requester = AdRequesterEnum.DailyReward;
        _adButton.Rewarded += () => Claim(2);
    }

    /// <param name="times">2 after a video, otherwise 1.</param>
    private void Claim(int times)
    {
        var resources = _dailyRewards.GetRewards(_dailyRewards.GetCurrentDailyRewardDay).Keys;
        _dailyRewards.ClaimDailyRewards(times);
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [.. resources], EmitterRect = _button });
    }
}
