namespace Quenvell.MemoryGame.State;

/// <summary>Offers the way back up, as often as the run allows it. Meanwhile the player sees what he owns.</summary>
public sealed class MemoryGameReviveState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        if (Model.MaximumRevives < 1)
        {
            ChangeTo(MemoryGameStateEnum.Loss);
            return;
        }

        Run.Hold.ShowHud();
        Run.Character.ClearMoves();
        Run.Character.AddMove(Model.WorldStartingPoint);
        Run.Character.PlayMoves();
        Run.SignalBus.Fire(new MemoryGameOpenReviveWindowSignal { WindowType = WindowTypeEnum.MemoryGameReviveWindow, State = true, Model = Model });
    }

    public override void OnDisable()
    {
        base.OnDisable();
        Run.Hold.HideHud();
    }
}
