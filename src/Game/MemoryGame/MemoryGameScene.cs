namespace Quenvell.MemoryGame;

/// <summary>The memory game, over the game. It chooses its own input when a round begins.</summary>
public sealed class MemoryGameScene(SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus, Waits waits, Lifetime lifetime) : IFeatureScene
{
    private Lifetime? _visit;

    public void Listen(Action<bool> request) => signalBus.Subscribe<MemoryGameSceneSignal>(signal => request(signal.State), lifetime);

    public Task Enter()
    {
        _visit = holds.Take(this, PlayerHoldEnum.Camera | PlayerHoldEnum.Storage | PlayerHoldEnum.Gauge);
        return scenes.Load(SceneTypeEnum.MemoryGame);
    }

    /// <summary>It is gone with the end of the tick. Until then it can't be entered anew.</summary>
    public async Task Leave()
    {
        _visit?.End();
        signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        scenes.Unload(SceneTypeEnum.MemoryGame);
        await waits.NextTick(lifetime);
    }

    public void GiveUp() => signalBus.Fire(new MemoryGameSceneSignal { State = false });
}
