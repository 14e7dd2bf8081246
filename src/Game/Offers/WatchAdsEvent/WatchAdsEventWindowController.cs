namespace Quenvell.UI;

/// <summary>
/// Lets the player watch the videos of the event, and shows what each one pays. The window closes when the event ends.
/// </summary>
public sealed class WatchAdsEventWindowController : SceneComponent
{
    [Content] private readonly ItemList _rewards = null!;
    [Content] private readonly AdButton _buttonWatchAd = null!;
    [Content] private readonly Label _watchText = null!;

    [Service] private readonly WatchAdsEventManager _manager = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _buttonWatchAd.Requester = AdRequesterEnum.WatchAdsEvent;
        _buttonWatchAd.NeedsConnection = true;
        _buttonWatchAd.Rewarded += Pay;
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, WhileEnabled);
        Show();
    }

    private void Show()
    {
        var amounts = _manager.Amounts;
        _rewards.Show<ResourceCell, int>([.. Enumerable.Range(0, amounts.Count)], (cell, video) =>
            cell.Show($"{video + 1}", _manager.Reward, amounts[video], StateOf(video)));
        _watchText.Text = $"Watch and get {ResourceTexts.Tell(_manager.Reward, amounts.ElementAtOrDefault(_manager.WatchedAdsByPlayer))}";
    }

    private GoalStateEnum StateOf(int video) => video.CompareTo(_manager.WatchedAdsByPlayer) switch
    {
        < 0 => GoalStateEnum.Done,
        0 => GoalStateEnum.Ready,
        _ => GoalStateEnum.Locked,
    };

    private void Pay()
    {
        var cell = (Widget)_rewards.Rows.ElementAt(Math.Min(_manager.WatchedAdsByPlayer, _rewards.Count - 1));
        if (!_manager.AddSave()) return;
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [_manager.Reward], EmitterRect = cell });
        if (_manager.IsEventOpen) Show();
        else Close();
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.WatchAdsEventEnd) Close();
    }

    private void Close() => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.WatchAdsEventWindow));
}
