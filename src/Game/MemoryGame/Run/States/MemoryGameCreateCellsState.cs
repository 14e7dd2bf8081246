namespace Quenvell.MemoryGame.State;

/// <summary>Lays the floor for the next sequence.</summary>
public sealed class MemoryGameCreateCellsState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        Run.Hud.SetUIActive(true);
        Run.Floor.LayFloor();
        ChangeTo(MemoryGameStateEnum.RevealSequence);
    }
}
