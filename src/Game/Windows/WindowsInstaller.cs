/*
 * Declares the signals that WindowsSystem subscribes to, for a single window and for closing all.
 */
namespace Quenvell.Game;

public sealed class WindowsInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<WindowSignal>();
        signals.Declare<CloseAllWindowsSignal>();
    }
}
