namespace Quenvell.UI;

/// <summary>Offers today's reward. Once it is claimed, it says where the player finds it.</summary>
public sealed class TodaysRewardRow : SceneComponent
{
    [Content] private readonly Label _note = null!;
    [Content] private readonly SceneObject _offer = null!;
    [Content] private readonly Label _place = null!;

    private DailyRewardsManager _dailyRewards = null!;
    private HudBalances _balances = null!;

    /// <summary>Whether the player can still claim the reward.</summary>
    public bool IsWaiting => Object.Active && !_dailyRewards.IsRewardClaimed;

    public void Init(DailyRewardsManager dailyRewards, HudBalances balances) => (_dailyRewards, _balances) = (dailyRewards, balances);

    public void Refresh()
    {
        Object.Active = !_dailyRewards.IsRewardClaimed;
        Show("Today", times: 1);
    }

    protected override void Updated()
    {
        if (_dailyRewards.IsRewardClaimed && _offer.Active) Show("Yours", _dailyRewards.TimesPaid);
    }

    private void Show(string state, int times)
    {
        var day = _dailyRewards.GetCurrentDailyRewardDay;
        _note.Text = $"{state}: {_dailyRewards.TellRewards(day, times)}";
        _offer.Active = !_dailyRewards.IsRewardClaimed;
        _place.Active = !_offer.Active;
        _place.Text = _balances.TellPlace(_dailyRewards.GetRewards(day).Keys.LastOrDefault());
    }
}
