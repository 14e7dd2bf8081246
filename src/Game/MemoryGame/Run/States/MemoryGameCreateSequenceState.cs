namespace Quenvell.MemoryGame.State;

/// <summary>Takes the old floor away and brings the camera to where the next one is laid.</summary>
public sealed class MemoryGameCreateSequenceState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        Run.Hud.UpdateWay(0, 0);
        Model.ClearSequenceData();
        Run.Floor.LayStandingCell();
        Run.Camera.Move(Model.ToWorldPosition(Settings.CameraTileOffset), Settings.CameraMovementDuration, Arrive);
    }

    private void Arrive()
    {
        if (!WhileCurrent.Ended) ChangeTo(MemoryGameStateEnum.CreateCells);
    }
}
