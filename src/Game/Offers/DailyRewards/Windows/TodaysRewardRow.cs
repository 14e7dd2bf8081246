namespace Quenvell.UI;

/// <summary>
/// Shows today's reward, which the player takes together with something else. Once they have it, the row says where they find it. The reward for a whole week
/// is handed over in its own window afterwards.
/// </summary>
public sealed class TodaysRewardRow : SceneComponent
{
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _note = null!;

    [Service] private readonly DailyRewardsManager _dailyRewards = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;

    /// <summary>Whether the player can still claim the reward here.</summary>
    public bool IsWaiting => Object.Active && !_dailyRewards.IsRewardClaimed && !_dailyRewards.IsWeekComplete;

    public bool IsWeekWaiting => _dailyRewards is { IsRewardClaimed: false, IsWeekComplete: true };

    public Dictionary<ResourceTypeEnum, double> Rewards => _dailyRewards.GetRewards(_dailyRewards.GetCurrentDailyRewardDay);

    public void Refresh()
    {
        var day = _dailyRewards.GetCurrentDailyRewardDay;
        Object.Active = !_dailyRewards.IsRewardClaimed;
        Show("Today", times: 1, $"Your reward for day {day}");
    }

    /// <param name="times">2 after a video, otherwise 1.</param>
    public void Take(int times)
    {
        if (!IsWaiting) return;
        var resources = Rewards.Keys;
        _dailyRewards.ClaimDailyRewards(times);
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [.. resources], EmitterRect = _name });
        Show("Yours", times, "");
    }

    /// <summary>Hands over the reward for a whole week, if it waits. The player also gets it if they only close the window.</summary>
    public async Task HandOverWeek()
    {
        if (!IsWeekWaiting) return;
        _signalBus.Fire(new DailyRewardsWindowSignal());
        await _waits.Until(() => _windows.GetWindow(WindowTypeEnum.DailyRewardsWindow) is not { IsOpen: true }, Object.Lifetime);
        _dailyRewards.ClaimDailyRewards(times: 1);
    }

    private void Show(string state, int times, string note)
    {
        _name.Text = $"{state}: {_dailyRewards.TellRewards(_dailyRewards.GetCurrentDailyRewardDay, times)}";
        _note.Text = note;
    }
}
