namespace Quenvell.UI;

/// <summary>Makes its button ask for a rewarded video. Until that has ended nobody can ask again, and only its own video is rewarded.</summary>
public sealed class AdButton : SceneComponent
{
    private SignalBus _signalBus = null!;
    private bool _isPending;

    /// <summary>The player has watched the video that this button asked for.</summary>
    public event Action? Rewarded;

    public AdRequesterEnum Requester { get; set; }

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created()
    {
        ((Button)Object).Clicked += Request;
        _signalBus.Subscribe<AdCompletedSignal>(OnCompleted, Object.Lifetime);
        _signalBus.Subscribe<AdClosedSignal>(Release, Object.Lifetime);
        _signalBus.Subscribe<AdLoadFailedSignal>(Release, Object.Lifetime);
    }

    private void Request()
    {
        SetPending(true);
        _signalBus.Fire(new DisplayAdSignal { AdTypeToDisplay = AdTypeEnum.RewardedVideo, AdRequester = Requester });
    }

    private void OnCompleted(AdCompletedSignal signal)
    {
        if (!_isPending || signal.AdRequester != Requester) return;
        Release();
        Rewarded?.Invoke();
    }

    private void Release()
    {
        if (_isPending) SetPending(false);
    }

    private void SetPending(bool isPending)
    {
        _isPending = isPending;
        ((Button)Object).Interactable = !isPending;
    }
}
