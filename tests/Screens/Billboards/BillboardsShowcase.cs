namespace Quenvell.Screens;

/// <summary>Starts the game without its title, and puts one of each into its first layer.</summary>
internal sealed class BillboardsShowcase(Scenes scenes, SubSceneManager subScenes, Templates templates, SignalBus signalBus, Waits waits) : IInitializable
{
    public void Initialize() => waits.Start(async () =>
    {
        await scenes.Load(nameof(SceneTypeEnum.Game));
        await subScenes.LoadSceneAsync();
        signalBus.Fire(new RegisterTimeSignal { UID = "station", Id = CompletedActionTypeEnum.ResearchStationProduction, Duration = 700 });
        var board = templates.Create("Screens/Billboards/Billboards.xml", scenes.Root);
        board.GetInChildren<Pin>()!.Point = new Vector3(-30, 0, 25);
        board.GetInChildren<TimerPanel>()!.Show("station", CompletedActionTypeEnum.ResearchStationProduction);
    });
}
