namespace Quenvell.UI;

/// <summary>
/// Makes a button ask for a rewarded video, and raises <see cref="Rewarded"/> when the player has watched it. The button is disabled while there is no video.
/// </summary>
public sealed class AdButton : WidgetComponent<Button>
{
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly AdManager _ads = null!;
    [Service] private readonly InternetCheckerService _internet = null!;

    private bool _isPending;

    /// <summary>The player has watched the video that this button asked for.</summary>
    public event Action? Rewarded;

    public AdRequesterEnum Requester { get; set; }

    public AudioClipTypeEnum RewardSound { get; set; } = AudioClipTypeEnum.CollectRewards;

    /// <summary>Whether the button is disabled without an internet connection.</summary>
    public bool NeedsConnection { get; set; }

    protected override void Created()
    {
        Widget.Clicked += Request;
        _signalBus.Subscribe<AdCompletedSignal>(OnCompleted, Object.Lifetime);
        _signalBus.Subscribe<AdClosedSignal>(() => _isPending = false, Object.Lifetime);
        _signalBus.Subscribe<AdLoadFailedSignal>(OnFailed, Object.Lifetime);
    }

    protected override void Enabled() => Updated();

    protected override void Updated() =>
        Widget.Interactable = !_isPending && _ads.IsRewardedAdAvailable && (!NeedsConnection || _internet.IsInternetConnection);

    private void Request()
    {
        if (_isPending) return;
        _isPending = true;
        _signalBus.Fire(new DisplayAdSignal { AdTypeToDisplay = AdTypeEnum.RewardedVideo, AdRequester = Requester });
    }

    private void OnCompleted(AdCompletedSignal signal)
    {
        if (!_isPending || signal.AdRequester != Requester) return;
        _isPending = false;
        if (RewardSound != AudioClipTypeEnum.None) _signalBus.PlaySound(RewardSound);
        Rewarded?.Invoke();
    }

    private void OnFailed(AdLoadFailedSignal signal)
    {
        if (signal.AdRequester == Requester) _isPending = false;
    }
}
