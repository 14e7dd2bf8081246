namespace Quenvell.Game;

/// <summary>Says when the world of entities is ready: whoever builds something in it waits for that.</summary>
public sealed class SubSceneManager(ECSManagerSystem world, SignalBus signals, Waits waits)
{
    private readonly Lifetime _lifetime = new();

    public async Task LoadSceneAsync()
    {
        await waits.NextTick(_lifetime);
        world.IsWorldReady = true;
        signals.Fire(new SubSceneLoadedSignal());
    }

    public async Task WaitForSubSceneToLoad()
    {
        while (!world.IsWorldReady) await waits.NextTick(_lifetime);
    }

    public void UnloadSubScene()
    {
        world.IsWorldReady = false;
        signals.Fire(new SubSceneUnloadedSignal());
    }
}
