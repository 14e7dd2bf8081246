namespace Quenvell.MemoryGame.State;

/// <summary>Removes the old floor and moves the camera to where the next one is laid.</summary>
public sealed class MemoryGameCreateSequenceState(MemoryGameStateModel model, FloorBuilder floor, MemoryGameCamera camera, SignalBus signalBus)
    : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.CreateSequence;

    protected override void Begin()
    {
        Model.ClearSequenceData();
        floor.LayStandingCell();
        var visit = WhileCurrent;
        camera.Move(() =>
        {
            if (!visit.Ended) ChangeTo(MemoryGameStateEnum.CreateCells);
        });
    }
}
