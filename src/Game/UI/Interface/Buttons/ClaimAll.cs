namespace Quenvell.UI;

/// <summary>
/// Lets one button of a window take all that is ready, one after another so that each is seen. Who closes the window meanwhile has the rest at once.
/// </summary>
public sealed class ClaimAll : SceneComponent
{
    private const double SecondsBetween = 0.22;

    [Content] private readonly Button _claimAllButton = null!;

    private SignalBus _signalBus = null!;
    private Waits _waits = null!;
    private bool _isClaiming;

    /// <summary>Takes the next one that is ready; false once there is nothing to take.</summary>
    public Func<bool> ClaimNext { get; set; } = static () => false;

    /// <summary>For a single one there is no need of it.</summary>
    public int Ready { set => _claimAllButton.Active = value > 1; }

    public void Init(SignalBus signalBus, Waits waits) => (_signalBus, _waits) = (signalBus, waits);

    protected override void Created() => _claimAllButton.Clicked += () => _waits.Start(Claim);

    protected override void Disabled()
    {
        while (_isClaiming) _isClaiming = ClaimNext();
    }

    private async Task Claim()
    {
        if (_isClaiming) return;
        _isClaiming = ClaimNext();
        while (_isClaiming)
        {
            await _waits.Seconds(SecondsBetween, WhileEnabled);
            _isClaiming = ClaimNext();
            if (_isClaiming) _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.CollectRewards });
        }
    }
}
