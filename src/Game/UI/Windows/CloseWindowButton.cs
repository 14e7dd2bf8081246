namespace Quenvell.UI;

/// <summary>Makes its button close the window that contains it.</summary>
public sealed class CloseWindowButton : WidgetComponent<Button>
{
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => Widget.Clicked += CloseWindow;

    private void CloseWindow() => _signalBus.Fire(WindowSignal.Close(Object.GetInParents<Window>()!.WindowType));
}
