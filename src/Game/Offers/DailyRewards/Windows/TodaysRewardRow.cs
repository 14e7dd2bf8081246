namespace Quenvell.UI;

/// <summary>Tells what today's login reward is, as long as it is not taken.</summary>
public sealed class TodaysRewardRow : SceneComponent
{
    [Content] private readonly Label _note = null!;

    private DailyRewardsManager _dailyRewards = null!;
    private LockedFeaturesManager _features = null!;

    public void Init(DailyRewardsManager dailyRewards, LockedFeaturesManager features) => (_dailyRewards, _features) = (dailyRewards, features);

    public void Refresh()
    {
        Object.Active = !_dailyRewards.IsRewardClaimed && _features.CheckIfFeatureIsUnlocked(UITypeEnum.DailyRewardsButton);
        _note.Text = $"Today: {_dailyRewards.TellRewards(_dailyRewards.GetCurrentDailyRewardDay)}";
    }

    protected override void Updated()
    {
        if (_dailyRewards.IsRewardClaimed) Object.Active = false;
    }
}
