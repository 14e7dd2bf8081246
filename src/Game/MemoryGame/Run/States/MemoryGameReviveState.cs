namespace Quenvell.MemoryGame.State;

/// <summary>
/// Offers the way back up, as often as the run allows it. Meanwhile the player sees what he owns.
/// Who falls on his first level has nothing to come back for.
/// </summary>
public sealed class MemoryGameReviveState(
    MemoryGameStateModel model, PlayerCharacterMonoMemoryGameController character, MemoryGameHold hold, SignalBus signalBus)
    : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.Revive;

    protected override void Begin()
    {
        if (Model.MaximumRevives < 1 || Model.Level == 0)
        {
            ChangeTo(MemoryGameStateEnum.Loss);
            return;
        }

        hold.ShowHud();
        character.ClearMoves();
        character.AddMove(Model.WorldStartingPoint);
        character.PlayMoves();
        SignalBus.Fire(new MemoryGameOpenReviveWindowSignal { WindowType = WindowTypeEnum.MemoryGameReviveWindow, State = true, Model = Model });
    }

    protected override void End() => hold.HideHud();
}
