/*
 * Opens the game, registers a time under the UID "station", and then places a billboard whose
 * panel shows it.
 */
namespace Quenvell.Screens;

/// <summary>Adds the billboard to the first layer.</summary>
internal sealed class BillboardsShowcase(RunningGame game, Scenes scenes, Templates templates, SignalBus signalBus, Waits waits) : IInitializable
{
    public void Initialize() => waits.Start(async () =>
    {
        await game.Open();
        signalBus.Fire(new RegisterTimeSignal { UID = "station", Id = CompletedActionTypeEnum.ResearchStationProduction, Duration = 700 });
        var board = templates.Create("Screens/Billboards/Billboards.xml", scenes.Root);
        board.GetInChildren<Pin>()!.Point = new Vector3(-30, 0, 25);
        // UID and action type repeat those of the signal above, which ties the panel to that time.
        board.GetInChildren<TimerPanel>()!.Show("station", CompletedActionTypeEnum.ResearchStationProduction);
    });
}
