namespace Quenvell.MemoryGame.State;

/// <summary>Removes the old floor and moves the camera to where the next one is laid.</summary>
public sealed class MemoryGameCreateSequenceState(
    MemoryGameSo settings, MemoryGameStateModel model, FloorBuilder floor, MemoryGameUIController hud, MemoryGameCamera camera, SignalBus signalBus)
    : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.CreateSequence;

    protected override void Begin()
    {
        var isThere = Model.Cells.Count <= 1; // The camera already looks at the place of a run's first floor.
        hud.UpdateWay(0, 0);
        Model.ClearSequenceData();
        floor.LayStandingCell();
        var visit = WhileCurrent;
        camera.Move(isThere ? 0 : settings.CameraMovementDuration, arrived: () =>
        {
            if (!visit.Ended) ChangeTo(MemoryGameStateEnum.CreateCells);
        });
    }
}
