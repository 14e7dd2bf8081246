namespace Quenvell.UI;

public sealed class RateGameWindowController : SceneComponent
{
    [Content] private readonly Button _rateButton = null!;

    private SignalBus _signalBus = null!;

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created() => _rateButton.Clicked += () =>
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.RateGameWindow));
        _signalBus.Fire<RequestInAppReviewSignal>();
    };
}
