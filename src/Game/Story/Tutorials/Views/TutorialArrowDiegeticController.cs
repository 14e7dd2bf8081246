/*
 * Shows or hides a labelled arrow in the world as each TutorialArrowDiegeticSignal demands.
 * Created subscribes once and leaves the object inactive; after that OnArrow decides between
 * hiding, showing and logging an error.
 */
namespace Quenvell.UI;

/// <summary>An arrow over a place in the world, with a few underlined words above it.</summary>
public sealed class TutorialArrowDiegeticController : WidgetComponent
{
    [Content] private readonly Label _label = null!;
    [Content] private readonly Widget _underline = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly ILogger<TutorialArrowDiegeticController> _logger = null!;

    private float _maxCachedUnderlineWidth;

    protected override void Created()
    {
        // Taken before Show first changes the width, so the width from the layout stays the upper
        // limit for later texts.
        _maxCachedUnderlineWidth = _underline.Width;
        Object.Active = false;
        _signalBus.Subscribe<TutorialArrowDiegeticSignal>(OnArrow, Object.Lifetime);
    }

    private void OnArrow(TutorialArrowDiegeticSignal signal)
    {
        if (!signal.IsVisible) Object.Active = false;
        else if (signal.WorldPosition is { } place && signal.Label.Length > 0) Show(place, signal.Label);
        else _logger.LogError("If HandleTutorialArrowDiegetic with isVisible = true -> please assign all parameters.");
    }

    private void Show(Vector3 worldPosition, string text)
    {
        Object.Jump(worldPosition);
        _label.Text = text;
        Object.Active = true;
        // The underline is measured from the text just set, so the layout is rebuilt first.
        Widget.RebuildNow();
        _underline.Width = MathF.Min(_label.TextSize.X, _maxCachedUnderlineWidth);
    }
}
