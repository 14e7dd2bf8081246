namespace Quenvell.UI;

/// <summary>Shows the rewards of seven days and lets the player claim today's.</summary>
public sealed class DailyRewardWindowController : SceneComponent
{
    private const int LastDay = 7;

    [Content] private readonly ItemList _days = null!;
    [Content] private readonly ItemList _rewards = null!;
    [Content] private readonly Goal _seventhDay = null!;
    [Content] private readonly Label _what = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly AdButton _adButton = null!;
    [Content] private readonly Button _button = null!;
    [Content] private readonly SceneObject _later = null!;

    [Service] private readonly DailyRewardsManager _dailyRewards = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private (int Day, bool IsClaimed) _shown;

    private (int Day, bool IsClaimed) Now => (_dailyRewards.GetCurrentDailyRewardDay, _dailyRewards.IsRewardClaimed);

    protected override void Created()
    {
        _timeText.Show(() => _dailyRewards.GetTimeLeftToNextReward);
        _button.Clicked += () => Claim(1);
        _adButton.Requester = AdRequesterEnum.DailyReward;
        _adButton.Rewarded += () => Claim(2);
    }

    protected override void Enabled() => Refresh();

    protected override void Updated()
    {
        if (_shown != Now) Refresh();
    }

    private void Refresh()
    {
        _shown = Now;
        _days.Show<ResourceCell, int>([.. Enumerable.Range(1, LastDay - 1)], (cell, day) =>
        {
            var (resource, amount) = _dailyRewards.GetRewards(day).First();
            Show(cell, $"Day {day}", resource, amount, StateOf(day));
        });
        var last = StateOf(LastDay);
        _rewards.Show<ResourceCell, KeyValuePair<ResourceTypeEnum, double>>(
            [.. _dailyRewards.GetRewards(LastDay)],
            (cell, reward) => Show(cell, "", reward.Key, reward.Value, last == GoalStateEnum.Done ? last : GoalStateEnum.Open));
        _seventhDay.State = last;
        _button.Active = _adButton.Object.Active = !_shown.IsClaimed;
        _later.Active = _shown.IsClaimed;
        _what.Text = _shown.IsClaimed ? "Next one in" : "Claim reward"; // A reward that isn't claimed by midnight is lost.
    }

    private static void Show(ResourceCell cell, string caption, ResourceTypeEnum resource, double amount, GoalStateEnum state) =>
        cell.Show(caption, resource, state == GoalStateEnum.Done ? "Claimed" : NumberUtils.ToShortScale(amount), state);

    private GoalStateEnum StateOf(int day)
    {
        if (day > _shown.Day) return GoalStateEnum.Locked;
        return day < _shown.Day || _shown.IsClaimed ? GoalStateEnum.Done : GoalStateEnum.Ready;
    }

    /// <param name="times">2 after a video, otherwise 1.</param>
    private void Claim(int times)
    {
        var resources = _dailyRewards.GetRewards(_dailyRewards.GetCurrentDailyRewardDay).Keys;
        _dailyRewards.ClaimDailyRewards(times);
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [.. resources], EmitterRect = _button });
    }
}
