namespace Quenvell.MemoryGame.State;

/// <summary>The run is over: the player has his game back, and sees what he brings home.</summary>
public sealed class MemoryGameLossState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        var reason = Model.IncorrectCellControllerClicked is null ? MemoryGameLossReasonEnum.Timeout : MemoryGameLossReasonEnum.WrongCell;
        Run.Hud.DisableWinStreakContainer();
        Run.Hud.ResetTimeController();
        Run.Hud.SetUIActive(false);
        Model.ClearSequenceData();
        Run.Character.ClearMoves();
        Run.Camera.Leave();
        Run.Hold.GiveBack();
        Run.SignalBus.Fire(new MemoryGameOpenSummaryWindowSignal
        {
            WindowType = WindowTypeEnum.MemoryGameSummaryWindow,
            State = true,
            Level = Model.Level,
            Points = (float)Math.Round(Model.Points, 2),
            LossReasonEnum = reason,
            Rewards = Model.RewardsCollected,
        });
    }
}
