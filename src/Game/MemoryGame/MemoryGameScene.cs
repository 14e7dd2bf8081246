/*
 * Enter takes the holds on the player and loads the scene; Leave gives them back, restores the
 * input of the game and unloads it. Both are driven from outside, through the request passed to
 * Listen.
 */
namespace Quenvell.MemoryGame;

/// <summary>Shows the memory game over the world. The input changes only when a run begins.</summary>
public sealed class MemoryGameScene(SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime) : IFeatureScene
{
    /// <summary>
    /// The holds of the current visit, or null before the first.
    /// </summary>
    private Lifetime? _visit;

    public void Listen(Action<bool> request) => signalBus.Subscribe<MemoryGameSceneSignal>(signal => request(signal.State), lifetime);

    public Task Enter()
    {
        _visit = holds.Take(this, PlayerHoldEnum.Camera | PlayerHoldEnum.Storage | PlayerHoldEnum.Gauge);
        return scenes.Load(SceneTypeEnum.MemoryGame);
    }

    public Task Leave()
    {
        _visit?.End();
        signalBus.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        scenes.Unload(SceneTypeEnum.MemoryGame);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Only asks to leave: the signal goes through Listen like any other request.
    /// </summary>
    public void GiveUp() => signalBus.Fire(new MemoryGameSceneSignal { State = false });
}
