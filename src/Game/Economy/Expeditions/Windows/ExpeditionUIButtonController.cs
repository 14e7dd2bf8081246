namespace Quenvell.UI;

/// <summary>Shows the progress of the expedition on its button, and marks the button when the expedition is back.</summary>
public sealed class ExpeditionUIButtonController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;
    [Content] private readonly RingGauge _fillAmount = null!;

    [Service] private readonly ExpeditionManager _expeditions = null!;

    protected override void Updated()
    {
        var expedition = _expeditions.StartedExpeditions is [var started, ..] ? started : null;
        _exclamationMark.Active = expedition is { IsExpeditionReadyToClaim: true };
        _fillAmount.Active = expedition is { IsExpeditionReadyToClaim: false };
        if (_fillAmount.Active) _fillAmount.Value = _expeditions.GetProgress(expedition!).Ratio;
    }
}
