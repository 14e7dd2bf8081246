/*
 * Binds WindowsModel and WindowEscape as single instances, and declares the two signals to which
 * WindowsSystem subscribes.
 */
namespace Quenvell.Game;

public sealed class WindowsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<WindowsModel>();
        bind.Single<WindowEscape>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<WindowSignal>();
        signals.Declare<CloseAllWindowsSignal>();
    }
}
