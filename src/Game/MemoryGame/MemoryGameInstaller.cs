/*
 * Registers the services, windows, tutorial steps, debug commands and signals of the memory game.
 * There are two levels: the outer installer binds what must exist without the floor, such as
 * tickets and the entry to the scene, and the nested one binds what belongs to a loaded scene. A
 * service of the outer level must not depend on one of the nested level, which is there only
 * during a visit.
 */
namespace Quenvell.Game;

public sealed class MemoryGameInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StructureSiteSO>("MemoryGame/MemoryGameSite");
        // The same settings serve both levels: MemoryGameManager reads the tickets to give from
        // them, and FloorBuilder the size of the floor.
        bind.Settings<MemoryGameSo>("MemoryGame/MemoryGameSo");
        bind.Settings<TreasureGameSO>("MemoryGame/TreasureGameSO");
        // Bound outside the scene because tickets and the best score are needed before a run, and
        // because it answers the request that starts one.
        bind.Single<MemoryGameManager>();
        bind.Single<TreasureGameManager>();
        bind.Single<MemoryGameTicketHelper>();
        bind.Single<MemoryGameRanking>();
        // Bound by its interface too, so that code that knows only IFeatureScene can enter and
        // leave the memory game.
        bind.SingleAs<MemoryGameScene, IFeatureScene>();
        // The name is taken from the same enum member that MemoryGameScene loads and unloads. Both
        // must stay the same, or the scene would load without its services.
        bind.ForScene(nameof(SceneTypeEnum.MemoryGame), new MemoryGameSceneInstaller());
        bind.Single<MemoryFloorPainter>();
        bind.World("MemoryGame/MemoryGameStructure.xml");
        bind.Hud(HudPlaceEnum.Billboards, "MemoryGame/MemoryGameBillboardDiegetic.xml");
        bind.Hud(HudPlaceEnum.Drawer, "MemoryGame/MemoryGameButton.xml", order: 22);
        bind.Window("MemoryGame/MemoryGameWindow.xml");
        // The windows with a signal type have a signal of their own, which is also declared below.
        // The others are named without one, and the debug command below opens such a window
        // through WindowSignal with its type.
        bind.Window<MemoryGameOpenReviveWindowSignal>("MemoryGame/MemoryGameReviveWindow.xml");
        bind.Window<MemoryGameOpenSummaryWindowSignal>("MemoryGame/MemoryGameSummaryWindow.xml");
        bind.Window("MemoryGame/TreasureWindow.xml");
        bind.Window("MemoryGame/MemoryGameRankingWindow.xml");
        bind.Window<MemoryGameTreasureGameSummaryWindowSignal>("MemoryGame/TreasureGameSummaryWindow.xml");
        // Ties the mission to the request that MemoryGameManager subscribes to, so that starting
        // the mission leads to its StartGame.
        bind.Mission<MemoryGameRequestStartSignal>(MissionTypeEnum.MemoryGame);
        bind.TutorialReason<MemoryGameLessons>();
        bind.TutorialAction(
            TutorialStepCustomActionTypeEnum.ShowMemoryGameBillboardDiegetic, static () => new MemoryGameBillboardDiegeticToggleSignal { Enable = true });
        // This and the following actions let a tutorial step act on the game through signals
        // alone. Each factory makes a new signal and captures nothing.
        bind.TutorialAction(
            TutorialStepCustomActionTypeEnum.MemoryGamePausePreparationState, static () => new MemoryGamePreparationStatePauseSignal { State = true });
        // Ends the pause by leaving State at its default, false, so a default of true would break
        // this step.
        bind.TutorialAction(TutorialStepCustomActionTypeEnum.MemoryGameUnPausePreparationState, static () => new MemoryGamePreparationStatePauseSignal());
        bind.TutorialAction(TutorialStepCustomActionTypeEnum.MemoryGameHighlightFirstCell, static () => new MemoryGameHighlightFirstCellSignal());
        bind.TutorialAction(TutorialStepCustomActionTypeEnum.MemoryGameHighlightSequence, static () => new MemoryGameHighlightSequenceSignal());
        bind.TutorialAction(TutorialStepCustomActionTypeEnum.MemoryGameDisableHighlightCell, static () => new MemoryGameDisableCellHighlightSignal());
        bind.Debug("Offers", "Memory game", static () => WindowSignal.Open(WindowTypeEnum.MemoryGameWindow));
        // Adds the number of tickets from the settings to those the player has; it does not set
        // the count.
        bind.Debug<MemoryGameManager>("Offers", "Memory tickets", static memoryGame => memoryGame.GiveTickets());
        // Removes the explanation from the save, so that the game no longer counts it as seen.
        bind.Debug<TutorialManager>(
            "Offers", "Forget memory lesson", static tutorials => tutorials.RemoveElementFromSave(TutorialTypeEnum.MemoryGameExplanationTutorial));
    }

    /// <summary>
    /// Declares the signals of both levels in one place, because several cross between them:
    /// MemoryGameManager fires the change of state from outside the scene, and the states that
    /// belong to a run are bound inside it.
    /// </summary>
    public void DeclareSignals(SignalBus signals)
    {
        // Carries the wish to enter or leave in its State, and MemoryGameScene passes it on to
        // whoever called Listen.
        signals.Declare<MemoryGameSceneSignal>();
        // Carries no count. Listeners read the new number from MemoryGameManager, which changes it
        // before firing.
        signals.Declare<MemoryGameChangeTicketValueSignal>();
        signals.Declare<MemoryGameRequestStartSignal>();
        signals.Declare<MemoryGameChangeStateSignal>(optional: true);
        signals.Declare<CellTapSignal>(optional: true);
        signals.Declare<MemoryGameOpenReviveWindowSignal>();
        signals.Declare<MemoryGameOpenSummaryWindowSignal>();
        signals.Declare<MemoryGameSpawnPointSignal>();
        signals.Declare<MemoryGameBillboardDiegeticToggleSignal>();
        signals.Declare<MemoryGamePreparationStatePauseSignal>(optional: true);
        signals.Declare<MemoryGameHighlightFirstCellSignal>(optional: true);
        signals.Declare<MemoryGameHighlightSequenceSignal>(optional: true);
        signals.Declare<MemoryGameDisableCellHighlightSignal>(optional: true);
        signals.Declare<TreasureGameChangeStateSignal>();
        signals.Declare<MemoryGameTreasureGameSummaryWindowSignal>();
        // From here on, the signals go from the code of a run to the widgets around the floor,
        // most of them through MemoryGameUIController.
        signals.Declare<MemoryGameUIContainerToggleSignal>();
        signals.Declare<MemoryGameUIResetForegroundSignal>();
        signals.Declare<MemoryGameUIUpdateTimeSignal>();
        signals.Declare<MemoryGameUIUpdateColorSignal>();
        signals.Declare<MemoryGameUIUpdatePointsSignal>();
        signals.Declare<MemoryGameUIUpdateLevelSignal>();
        signals.Declare<MemoryGameUIWinStreakToggleSignal>();
        signals.Declare<MemoryGameUIWinStreakUpdateProgressSignal>();
        signals.Declare<MemoryGameUIPreparationTextToggleSignal>();
        signals.Declare<MemoryGameUIStartTextToggleSignal>();
    }

    /// <summary>Services that exist only while the scene of the memory game is loaded.</summary>
    private sealed class MemoryGameSceneInstaller : IBindsInstaller
    {
        public void Binds(Bindings bind)
        {
            // Holds the cells that FloorBuilder adds. As a single instance it is shared by the
            // services of the scene, and a new visit starts with a new one.
            bind.Single<MemoryGameStateModel>();
            bind.Single<MemoryGameUIController>();
            bind.Single<PlayerCharacterMonoMemoryGameController>();
            bind.Single<MemoryGameCamera>();
            bind.Single<MemoryGameHold>();
            // FloorBuilder takes the generator, the camera and the model above through its
            // constructor, so all of them must be bound at this level.
            bind.Single<SequenceGenerator>();
            bind.Single<FloorBuilder>();
            bind.Single<CellPainter>();
            bind.Single<ShatteredGlass>();
            bind.Single<MemoryGameExplanation>();
            // Each state is bound by its own type and by the base type, so that the states can be
            // collected without naming them. A new state has to be added here to be found.
            bind.SingleAs<MemoryGameInitializeState, MemoryGameState>();
            bind.SingleAs<MemoryGameCreateSequenceState, MemoryGameState>();
            bind.SingleAs<MemoryGameCreateCellsState, MemoryGameState>();
            bind.SingleAs<MemoryGameRevealSequenceState, MemoryGameState>();
            bind.SingleAs<MemoryGamePreparationState, MemoryGameState>();
            bind.SingleAs<MemoryGameClickingState, MemoryGameState>();
            bind.SingleAs<MemoryGameSequenceCompleteState, MemoryGameState>();
            bind.SingleAs<MemoryGameDeathState, MemoryGameState>();
            bind.SingleAs<MemoryGameReviveState, MemoryGameState>();
            bind.SingleAs<MemoryGameLossState, MemoryGameState>();
            bind.SingleAs<MemoryGameTreasureGameState, MemoryGameState>();
            bind.Single<MemoryGameInputController>();
            bind.Single<MemoryGameSceneManager>();
        }
    }
}
