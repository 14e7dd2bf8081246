namespace Quenvell.Game;

public sealed class TutorialInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleWithInterfaces<TutorialManager>();
        bind.Single<PendingTutorials>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<TutorialSignal>();
        signals.Declare<StopTutorialSignal>();
        signals.Declare<TutorialCompletionSignal>();
        signals.Declare<GoToNextStepSignal>();
        signals.Declare<TutorialStepCompleteSignal>();
        signals.Declare<HighlightElementSignal>();
        signals.Declare<OpenTutorialHintSignal>();
        signals.Declare<TutorialExpandQuestContainerSignal>();
        signals.Declare<MagneticFieldsUnlockSignal>();
        signals.Declare<ResetTutorialCameraZoomAfterCameraMovementToTargetSignal>();
        signals.Declare<UnlockPreBuildSimplifiedSolarSystemCollectSystemSignal>();
    }
}
