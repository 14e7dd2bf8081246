namespace Quenvell.UI;

/// <summary>Marks its button while today's gift waits.</summary>
public sealed class DailyRewardWindowCalendarController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;

    private DailyRewardsManager _dailyRewards = null!;

    public void Init(DailyRewardsManager dailyRewards) => _dailyRewards = dailyRewards;

    protected override void Updated() => _exclamationMark.Active = !_dailyRewards.IsRewardClaimed;
}
