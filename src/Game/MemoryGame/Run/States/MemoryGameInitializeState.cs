namespace Quenvell.MemoryGame.State;

/// <summary>Begins a run: the camera leaves the world and dives to the floor.</summary>
public sealed class MemoryGameInitializeState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        Model.Begin(Settings);
        Run.Floor.LayStandingCell();
        Run.Hud.SetUIActive(false);
        Run.Hud.UpdateTimeProgressBarColor(Settings.DefaultTimeColor);
        Run.Hud.UpdateLevelController(0);
        Run.Hud.UpdatePointsController(0);
        Run.Hud.EnableWinStreakContainer();
        Run.Hold.Take();
        Run.Character.Stand(Model.WorldStartingPoint);
        Run.Camera.Dive(Model.ToWorldPosition(Settings.CameraTileOffset), Settings.CameraDistance, Settings.ZoomSeconds, () => Run.Waits.Start(Begin));
    }

    private async Task Begin()
    {
        await Run.Waits.Milliseconds(Settings.InitializationStateDelayAfterZoom, WhileCurrent);
        ChangeTo(MemoryGameStateEnum.CreateSequence);
    }
}
