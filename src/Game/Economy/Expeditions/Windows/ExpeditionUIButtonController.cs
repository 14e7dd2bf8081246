namespace Quenvell.UI;

/// <summary>
/// Shows on its button how far the expedition is, and marks the button when it is back, or when the crew has nothing to do and the player has not looked at
/// that yet.
/// </summary>
public sealed class ExpeditionUIButtonController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;
    [Content] private readonly RingGauge _fillAmount = null!;

    private ExpeditionManager _expeditions = null!;
    private SignalBus _signalBus = null!;
    private bool _isKnownIdle;

    public void Init(ExpeditionManager expeditions, SignalBus signalBus) => (_expeditions, _signalBus) = (expeditions, signalBus);

    protected override void Created() => _signalBus.Subscribe<WindowSignal>(OnWindow, Object.Lifetime);

    protected override void Updated()
    {
        var expedition = _expeditions.StartedExpeditions is [var started, ..] ? started : null;
        if (expedition is not null) _isKnownIdle = false;
        _exclamationMark.Active = expedition?.IsExpeditionReadyToClaim ?? !_isKnownIdle;
        _fillAmount.Active = expedition is { IsExpeditionReadyToClaim: false };
        if (_fillAmount.Active) _fillAmount.Value = _expeditions.GetProgress(expedition!).Ratio;
    }

    private void OnWindow(WindowSignal signal) => _isKnownIdle |= signal is { WindowType: WindowTypeEnum.ExpeditionWindow, State: true };
}
