namespace Quenvell.MemoryGame.State;

/// <summary>Takes the old floor away and brings the camera to where the next one is laid.</summary>
public sealed class MemoryGameCreateSequenceState(
    MemoryGameSo settings, MemoryGameStateModel model, FloorBuilder floor, MemoryGameUIController hud, MemoryGameCamera camera, SignalBus signalBus)
    : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.CreateSequence;

    protected override void Begin()
    {
        var isThere = Model.Cells.Count <= 1; // The first floor of a run is laid where the camera looks already.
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
