namespace Quenvell.MemoryGame.State;

/// <summary>Lays the floor for the next sequence.</summary>
public sealed class MemoryGameCreateCellsState(MemoryGameStateModel model, FloorBuilder floor, MemoryGameUIController hud, SignalBus signalBus)
    : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.CreateCells;

    protected override void Begin()
    {
        hud.SetUIActive(true);
        floor.LayFloor();
        ChangeTo(MemoryGameStateEnum.RevealSequence);
    }
}
