namespace Quenvell.UI;

public sealed class RateGameWindowController : SceneComponent
{
    [Content] private readonly Button _rateButton = null!;

    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => _rateButton.Clicked += () =>
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.RateGameWindow));
        _signalBus.Fire<RequestInAppReviewSignal>();
    };
}
