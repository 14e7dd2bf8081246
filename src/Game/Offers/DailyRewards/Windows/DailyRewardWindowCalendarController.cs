namespace Quenvell.UI;

/// <summary>Shows on a button whether today's reward is claimed.</summary>
public sealed class DailyRewardWindowCalendarController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;
    [Content] private readonly SceneObject _checkMark = null!;

    [Service] private readonly DailyRewardsManager _dailyRewards = null!;

    protected override void Updated()
    {
        _exclamationMark.Active = !_dailyRewards.IsRewardClaimed;
        _checkMark.Active = _dailyRewards.IsRewardClaimed;
    }
}
