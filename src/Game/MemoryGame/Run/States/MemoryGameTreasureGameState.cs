namespace Quenvell.MemoryGame.State;

/// <summary>Waits until the player has found the treasure.</summary>
public sealed class MemoryGameTreasureGameState(MemoryGameStateModel model, MemoryGameUIController hud, SignalBus signalBus) : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.TreasureGame;

    protected override void Begin()
    {
        hud.SetUIActive(false);
        SignalBus.Fire(new TreasureGameChangeStateSignal { State = TreasureStateEnum.Initialize });
    }

    protected override void End() => hud.SetUIActive(true);
}
