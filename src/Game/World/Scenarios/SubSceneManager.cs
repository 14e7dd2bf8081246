namespace Quenvell.Game;

/// <summary>Marks the world as ready, and lets other code wait for that.</summary>
public sealed class SubSceneManager(ECSManagerSystem world, SignalBus signals, Lifetime lifetime, Waits waits)
{
    public async Task LoadSceneAsync()
    {
        await waits.NextTick(lifetime);
        world.IsWorldReady = true;
        signals.Fire<SubSceneLoadedSignal>();
    }

    public async Task WaitForSubSceneToLoad()
    {
        while (!world.IsWorldReady) await waits.NextTick(lifetime);
    }
}
