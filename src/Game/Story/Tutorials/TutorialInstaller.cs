namespace Quenvell.Game;

public sealed class TutorialInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<TutorialsSO>("Tutorials/TutorialsSO");
        bind.Single<TutorialManager>();
        bind.Single<PendingTutorials>();
        bind.Single<TutorialReadiness>();
        bind.Single<TutorialActions>();
        bind.Single<TutorialAdapter>();
        bind.Single<TutorialCamera>();
        bind.Single<TutorialHold>();
        bind.Single<TutorialTour>();
        bind.Single<TutorialSteps>();
        bind.Single<TutorialCompletion>();
        bind.Single<TutorialRunner>();
        bind.Single<OutgrownTutorials>();
        bind.Single<TutorialReasons>();
        bind.Single<ReachPointSpawnerSystem>();
        bind.Single<ReachPointLogicSystem>();
        bind.Single<TutorialHotSpotParticleSpawnerSystem>();
        bind.Single<TutorialHotSpotParticleCollectSystem>();
        bind.Single<ReachPointPainter>();
        bind.Single<HighlightModel>();
        bind.World("Tutorials/ReachPoints.xml");
        bind.World("Tutorials/TutorialArrowDiegetic.xml");
        bind.Effect<TutorialPlaceSignal>(static (effects, signal) => effects.Build(signal.WorldPosition));
        bind.TutorialReason<FirstLesson>();
        bind.TutorialReason<FollowingLessons>();
        bind.TutorialAction<GiveTicket>();
        bind.TutorialAction<GiveTachyon>();
        bind.TutorialAction<CompleteEarly>();
        bind.TutorialAction(TutorialStepCustomActionTypeEnum.CloseAllWindows, static () => new CloseAllWindowsSignal());
        bind.TutorialAction(TutorialStepCustomActionTypeEnum.DisableBillboardDiegetics, static () => new TutorialBillboardDiegeticsDisableSignal());
        bind.TutorialAction(
            TutorialStepCustomActionTypeEnum.ExpandFirstQuestContainer,
            static () => new TutorialExpandQuestContainerSignal { QuestType = QuestTypeEnum.quest_halvik_vantor_six_number });
        bind.TutorialAction(TutorialStepCustomActionTypeEnum.UnlockGluonFields, static () => new MagneticFieldsUnlockSignal());
        bind.TutorialAction(
            TutorialStepCustomActionTypeEnum.ResetTutorialCameraZoomAfterCameraMovementToTarget,
            static step => new ResetTutorialCameraZoomAfterCameraMovementToTargetSignal { Offset = step.ZoomValue });
        bind.TutorialAction(
            TutorialStepCustomActionTypeEnum.UnlockPreBuildSimplifiedSolarSystemCollectSystem,
            static () => new UnlockPreBuildSimplifiedSolarSystemCollectSystemSignal());
        bind.Single<TutorialTrial>();
        bind.Debug<TutorialTrial>("Sandbox", "Test lesson", static trial => trial.Begin(TutorialTypeEnum.TestTutorial));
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
        signals.Declare<TutorialArrowDiegeticSignal>();
        signals.Declare<TutorialPlaceSignal>();
        signals.Declare<TutorialExpandQuestContainerSignal>();
        signals.Declare<MagneticFieldsUnlockSignal>();
        signals.Declare<ResetTutorialCameraZoomAfterCameraMovementToTargetSignal>();
        signals.Declare<UnlockPreBuildSimplifiedSolarSystemCollectSystemSignal>();
    }
}
