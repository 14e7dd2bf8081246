namespace Quenvell.Game;

public sealed class PlayableAreaInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ModifyPlayableAreaSignal>();
        signals.Declare<ModifyPlayableBubbleBoundarySignal>();
        signals.Declare<PlayableAreaStructureSignal>();
        signals.Declare<ExpandAreaSignal>();
        signals.Declare<SetPlayableAreaBubbleBoundaryVisibleSignal>();
    }
}
