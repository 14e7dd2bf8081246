/*
 * Declares the upgrade item signal on the signal bus.
 */
namespace Quenvell.Game;

public sealed class UpgradesInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeElementItemSignal>();
    }
}
