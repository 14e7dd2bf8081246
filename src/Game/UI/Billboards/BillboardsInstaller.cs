/*
 * Declares the signal with which BillboardDiegeticContainerController is told to hide its cards.
 */
namespace Quenvell.Game;

public sealed class BillboardsInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals) => signals.Declare<TutorialBillboardDiegeticsDisableSignal>();
}
