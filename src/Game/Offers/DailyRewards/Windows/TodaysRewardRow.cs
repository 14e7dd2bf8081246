namespace Quenvell.UI;

/// <summary>Opens the login rewards over the window that it stands in, as long as today's is not taken.</summary>
public sealed class TodaysRewardRow : SceneComponent
{
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _goButton = null!;

    private DailyRewardsManager _dailyRewards = null!;
    private LockedFeaturesManager _features = null!;
    private SignalBus _signalBus = null!;

    public void Init(DailyRewardsManager dailyRewards, LockedFeaturesManager features, SignalBus signalBus) =>
        (_dailyRewards, _features, _signalBus) = (dailyRewards, features, signalBus);

    public void Refresh()
    {
        Object.Active = !_dailyRewards.IsRewardClaimed && _features.CheckIfFeatureIsUnlocked(UITypeEnum.DailyRewardsButton);
        var day = _dailyRewards.GetCurrentDailyRewardDay;
        var rewards = _dailyRewards.GetRewards(day).Select(static reward =>
            $"{NumberUtils.ToShortScale(reward.Value)} {ResourceTexts.NameOf(reward.Key, reward.Value)}");
        _note.Text = $"Day {day}: {string.Join(", ", rewards)}";
    }

    protected override void Created() =>
        _goButton.Clicked += () => _signalBus.Fire(new DailyRewardsWindowSignal { WindowType = WindowTypeEnum.DailyRewardsWindow, State = true });

    protected override void Updated()
    {
        if (_dailyRewards.IsRewardClaimed) Object.Active = false;
    }
}
