/*
 * Declares the lesson signals on the bus, among them TutorialSignal, which TutorialTrial fires,
 * and StopTutorialSignal, which HighlightController fires when it gives up.
 */
namespace Quenvell.Game;

public sealed class TutorialInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<TutorialSignal>();
        signals.Declare<StopTutorialSignal>();
        signals.Declare<TutorialCompletionSignal>();
        signals.Declare<ResetTutorialCameraZoomAfterCameraMovementToTargetSignal>();
        signals.Declare<UnlockPreBuildSimplifiedSolarSystemCollectSystemSignal>();
    }
}
