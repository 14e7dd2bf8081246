namespace Quenvell.MemoryGame.State;

/// <summary>Waits until the player has found his treasure.</summary>
public sealed class MemoryGameTreasureGameState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        Run.Hud.SetUIActive(false);
        Run.SignalBus.Subscribe<MemoryGameTreasureGameSummaryWindowSignal>(NoteTreasure, WhileCurrent);
        Run.SignalBus.Fire(new TreasureGameChangeStateSignal { State = TreasureStateEnum.Initialize });
    }

    public override void OnDisable()
    {
        base.OnDisable();
        Run.Hud.SetUIActive(true);
    }

    /// <summary>It is paid already, and counts among what the run has brought.</summary>
    private void NoteTreasure(MemoryGameTreasureGameSummaryWindowSignal signal)
    {
        foreach (var (resource, amount) in signal.Rewards) Model.AddReward(resource, amount);
    }
}
