/*
 * Passes each press to the shared monitor and reads its state on every update, so the text also
 * changes when the monitor switches itself off after a failed write.
 */
namespace Quenvell.UI;

/// <summary>Switches the <see cref="PerformanceMonitor"/> on or off.</summary>
public sealed class PerformanceLogButton : WidgetComponent<Button>
{
    [Content] private readonly Label _text = null!;

    [Service] private readonly PerformanceMonitor _monitor = null!;

    protected override void Created() => Widget.Clicked += _monitor.Switch;

    protected override void Updated() => _text.Text = _monitor.IsOn ? "Log ticks: true" : "Log ticks: false";
}
