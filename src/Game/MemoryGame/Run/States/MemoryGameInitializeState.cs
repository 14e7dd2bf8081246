namespace Quenvell.MemoryGame.State;

/// <summary>Begins a run: the camera moves from the world down to the floor.</summary>
public sealed class MemoryGameInitializeState(
    MemoryGameSo settings, MemoryGameStateModel model, FloorBuilder floor, MemoryGameUIController hud, PlayerCharacterMonoMemoryGameController character,
    MemoryGameCamera camera, MemoryGameHold hold, SignalBus signalBus, Waits waits) : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.Initialize;

    protected override void Begin()
    {
        Model.Begin(settings);
        floor.LayStandingCell();
        hud.SetUIActive(false);
        hud.UpdateTimeProgressBarColor(settings.DefaultTimeColor);
        hud.ResetTimeController();
        hud.UpdateLevelController(0);
        hud.UpdatePointsController(0);
        hud.EnableWinStreakContainer();
        hold.Take();
        character.Stand(Model.WorldStartingPoint);
        camera.Dive(() => waits.Start(GoOn));
    }

    private async Task GoOn()
    {
        await waits.Milliseconds(settings.InitializationStateDelayAfterZoom, WhileCurrent);
        ChangeTo(MemoryGameStateEnum.CreateSequence);
    }
}
