/*
 * Declares OverlapDetectionCompletionSignal on the signal bus it is given.
 */
namespace Quenvell.Game;

public sealed class OverlapDetectionInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<OverlapDetectionCompletionSignal>();
    }
}
