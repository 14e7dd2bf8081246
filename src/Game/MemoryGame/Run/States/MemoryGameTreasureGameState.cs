namespace Quenvell.MemoryGame.State;

/// <summary>Waits until the player has found his treasure.</summary>
public sealed class MemoryGameTreasureGameState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        Run.Hud.SetUIActive(false);
        Run.SignalBus.Fire(new TreasureGameChangeStateSignal { State = TreasureStateEnum.Initialize });
    }

    public override void OnDisable()
    {
        base.OnDisable();
        Run.Hud.SetUIActive(true);
    }
}
