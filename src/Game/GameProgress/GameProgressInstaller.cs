/*
 * Declares the signals of game progress on the signal bus, so that features can fire and subscribe
 * to them.
 */
namespace Quenvell.Game;

public sealed class GameProgressInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<GameProgressSceneSignal>();
        signals.Declare<GameProgressNewLayerUnlockSignal>();
        signals.Declare<GameProgressFunnelVisualizationDestroySignal>();
    }
}
