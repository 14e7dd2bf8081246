namespace Quenvell.MemoryGame.State;

/// <summary>Takes the old floor away and brings the camera to where the next one is laid.</summary>
public sealed class MemoryGameCreateSequenceState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        var isThere = Model.Cells.Count <= 1; // The first floor of a run is laid where the camera looks already.
        Run.Hud.UpdateWay(0, 0);
        Model.ClearSequenceData();
        Run.Floor.LayStandingCell();
        Run.Camera.Move(Model.ToWorldPosition(Settings.CameraTileOffset), isThere ? 0 : Settings.CameraMovementDuration, Arrive);
    }

    private void Arrive()
    {
        if (!WhileCurrent.Ended) ChangeTo(MemoryGameStateEnum.CreateCells);
    }
}
