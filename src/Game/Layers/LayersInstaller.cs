/*
 * Declares three signals on the given bus, with only ChangeLayerSignal marked as optional.
 */
namespace Quenvell.Game;

public sealed class LayersInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangeLayerSignal>(optional: true);
        signals.Declare<GameECSViewSignal>();
        signals.Declare<ActivateLayerSignal>();
    }
}
