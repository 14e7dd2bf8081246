namespace Quenvell.UI;

/// <summary>Lets the player watch the videos of the event, and shows what each one pays. The window closes when the event ends.</summary>
public sealed class WatchAdsEventWindowController : SceneComponent
{
    [Content] private readonly ItemList _rewards = null!;
    [Content] private readonly AdButton _buttonWatchAd = null!;
    [Content] private readonly TimerText _time = null!;

    [Service] private readonly WatchAdsEventManager _manager = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _buttonWatchAd.Requester = AdRequesterEnum.WatchAdsEvent;
        _buttonWatchAd.NeedsConnection = true;
        _buttonWatchAd.Rewarded += Pay;
        _time.Show(() => _manager.SecondsLeft);
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, WhileEnabled);
        Show();
    }

    private void Show()
    {
        var rewards = _manager.Rewards;
        _rewards.Show<ResourceCell, int>([.. Enumerable.Range(0, rewards.Value.Count)], (cell, video) =>
            cell.Show(ResourceTexts.NameOf(rewards.ResourceTypes), rewards.ResourceTypes, rewards.Value[video], StateOf(video)));
    }

    private GoalStateEnum StateOf(int video) => video.CompareTo(_manager.WatchedAdsByPlayer) switch
    {
        < 0 => GoalStateEnum.Done,
        0 => GoalStateEnum.Ready,
        _ => GoalStateEnum.Locked,
    };

    private void Pay()
    {
        if (!_manager.AddSave()) return;
        if (_manager.IsEventOpen) Show();
        else Close();
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.WatchAdsEventEnd) Close();
    }

    private void Close() => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.WatchAdsEventWindow));
}
