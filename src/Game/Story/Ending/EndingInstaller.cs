/*
 * Binds the signal that opens or closes the ending to its window's XML, and declares it on the
 * bus.
 */
namespace Quenvell.Game;

public sealed class EndingInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Window<GameStatementSignal>("Ending/GameStatementWindow.xml");
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<GameStatementSignal>();
}
