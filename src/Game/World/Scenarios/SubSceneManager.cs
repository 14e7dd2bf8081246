namespace Quenvell.Game;

/// <summary>Says when the world of entities is ready: whoever builds something in it waits for that.</summary>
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
