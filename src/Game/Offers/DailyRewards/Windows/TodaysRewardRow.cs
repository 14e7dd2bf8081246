namespace Quenvell.UI;

/// <summary>Shows today's reward until it is claimed.</summary>
public sealed class TodaysRewardRow : SceneComponent
{
    [Content] private readonly Label _note = null!;

    private DailyRewardsManager _dailyRewards = null!;

    public void Init(DailyRewardsManager dailyRewards) => _dailyRewards = dailyRewards;

    public void Refresh()
    {
        Object.Active = !_dailyRewards.IsRewardClaimed;
        _note.Text = $"Today: {_dailyRewards.TellRewards(_dailyRewards.GetCurrentDailyRewardDay)}";
    }

    protected override void Updated()
    {
        if (_dailyRewards.IsRewardClaimed) Object.Active = false;
    }
}
