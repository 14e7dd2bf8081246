namespace Quenvell.MemoryGame.State;

/// <summary>Waits until the player has found his treasure.</summary>
public sealed class MemoryGameTreasureGameState(MemoryGameStateModel model, MemoryGameUIController hud, SignalBus signalBus) : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.TreasureGame;

    protected override void Begin()
    {
        hud.SetUIActive(false);
        SignalBus.Subscribe<MemoryGameTreasureGameSummaryWindowSignal>(NoteTreasure, WhileCurrent);
        SignalBus.Fire(new TreasureGameChangeStateSignal { State = TreasureStateEnum.Initialize });
    }

    protected override void End() => hud.SetUIActive(true);

    /// <summary>It is paid already, and counts among what the run has brought.</summary>
    private void NoteTreasure(MemoryGameTreasureGameSummaryWindowSignal signal)
    {
        foreach (var (resource, amount) in signal.Rewards) Model.AddReward(resource, amount);
    }
}
