namespace Quenvell.MemoryGame.State;

/// <summary>Waits until the player has found the treasure.</summary>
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

    /// <summary>Adds the treasure to the summary of the run. It is already paid.</summary>
    private void NoteTreasure(MemoryGameTreasureGameSummaryWindowSignal signal)
    {
        foreach (var (resource, amount) in signal.Rewards) Model.AddReward(resource, amount);
    }
}
