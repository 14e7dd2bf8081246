namespace Quenvell.MemoryGame.State;

/// <summary>Offers the way back up, as often as the run allows it.</summary>
public sealed class MemoryGameReviveState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        if (Model.MaximumRevives < 1)
        {
            ChangeTo(MemoryGameStateEnum.Loss);
            return;
        }

        Run.Character.ClearMoves();
        Run.Character.AddMove(Model.WorldStartingPoint);
        Run.Character.PlayMoves();
        Run.SignalBus.Fire(new MemoryGameOpenReviveWindowSignal { WindowType = WindowTypeEnum.MemoryGameReviveWindow, State = true, Model = Model });
    }
}
