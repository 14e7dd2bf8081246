namespace Quenvell.UI;

/// <summary>Closes the open windows with the Escape key, unless one of them needs an answer or the key ended some typing.</summary>
public sealed class WindowEscape(IHost host, CanvasPointer pointer, WindowsModel windows, SignalBus signalBus) : ITickable
{
    public void Tick()
    {
        if (pointer.TakesKeys || !IsPressed() || !windows.Windows.Any(window => window.IsOpen)) return;
        if (!windows.Windows.Any(window => window is { IsOpen: true, NeedsAnswer: true })) signalBus.Fire<CloseAllWindowsSignal>();
    }

    private bool IsPressed()
    {
        foreach (ref readonly var input in host.Events)
        {
            if (input is { Kind: InputEventKind.KeyDown, Key: Key.Escape }) return true;
        }

        return false;
    }
}
