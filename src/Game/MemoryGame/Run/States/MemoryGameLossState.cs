namespace Quenvell.MemoryGame.State;

/// <summary>Ends the run, returns to the world and opens the summary.</summary>
public sealed class MemoryGameLossState(
    MemoryGameStateModel model, MemoryGameUIController hud, PlayerCharacterMonoMemoryGameController character, MemoryGameCamera camera, MemoryGameHold hold,
    SignalBus signalBus) : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.Loss;

    protected override void Begin()
    {
        hud.DisableWinStreakContainer();
        hud.ResetTimeController();
        hud.SetUIActive(false);
        Model.ClearSequenceData();
        character.ClearMoves();
        camera.Leave();
        hold.GiveBack();
        SignalBus.Fire(new MemoryGameOpenSummaryWindowSignal
        {
            Level = Model.Level,
            Points = (float)Math.Round(Model.Points, 2),
            Rewards = Model.RewardsCollected,
        });
    }
}
