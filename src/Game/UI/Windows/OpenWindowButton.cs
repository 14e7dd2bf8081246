/*
 * Makes its button open the window of WindowType, which is read at each click.
 */
namespace Quenvell.UI;

public sealed class OpenWindowButton : WidgetComponent<Button>
{
    [Service] private readonly SignalBus _signalBus = null!;

    public WindowTypeEnum WindowType { get; set; }

    protected override void Created() => Widget.Clicked += () => _signalBus.Fire(WindowSignal.Open(WindowType));
}
