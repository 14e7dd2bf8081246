namespace Quenvell.MemoryGame;

/// <summary>The memory game, over the game. It chooses its own input when a round begins.</summary>
public sealed class MemoryGameScene(SceneSwitcher scenes, SignalBus signalBus, Lifetime lifetime) : IFeatureScene
{
    public void Listen(Action<bool> request) => signalBus.Subscribe<MemoryGameSceneSignal>(signal => request(signal.State), lifetime);

    public Task Enter()
    {
        signalBus.Fire(new BlockCameraSignal { IsCameraBlocked = true });
        return scenes.Load(SceneTypeEnum.MemoryGame);
    }

    public Task Leave()
    {
        signalBus.Fire(new BlockCameraSignal { IsCameraBlocked = false });
        signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        scenes.Unload(SceneTypeEnum.MemoryGame);
        return Task.CompletedTask;
    }

    public void GiveUp() => signalBus.Fire(new MemoryGameSceneSignal { State = false });
}
