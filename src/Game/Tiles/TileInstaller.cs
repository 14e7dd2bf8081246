/*
 * Declares the signals for changing tiles and initializing the grid size.
 */
namespace Quenvell.Game;

public sealed class TileInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangeTileSignal>();
        signals.Declare<InitializeGridSizeSignal>();
    }
}
