namespace Quenvell.MemoryGame.State;

/// <summary>Offers a revive while the run has any left, and shows the HUD so that the player sees what they own.</summary>
public sealed class MemoryGameReviveState(
    MemoryGameStateModel model, PlayerCharacterMonoMemoryGameController character, MemoryGameHold hold, SignalBus signalBus)
    : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.Revive;

    protected override void Begin()
    {
        if (Model.MaximumRevives < 1)
        {
            ChangeTo(MemoryGameStateEnum.Loss);
            return;
        }

        hold.ShowHud();
        character.ClearMoves();
        character.AddMove(Model.WorldStartingPoint);
        character.PlayMoves();
        SignalBus.Fire(new MemoryGameOpenReviveWindowSignal { Model = Model });
    }

    protected override void End() => hold.HideHud();
}
