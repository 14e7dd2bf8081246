namespace Quenvell.Main;

/// <summary>Changes scenes, behind the loading screen where the player would see it.</summary>
public sealed class SceneSwitcher(Scenes scenes, SignalBus signalBus, Lifetime lifetime, Waits waits)
{
    private const int FadeInMilliseconds = 1000;
    private const int SettleMilliseconds = 500;
    private const int FadeOutMilliseconds = 600;

    public Task Load(SceneTypeEnum scene) => scenes.Load(scene.ToString());

    public void Unload(SceneTypeEnum scene) => scenes.Unload(scene.ToString());

    /// <summary>Holds the loading screen up while the change runs. It goes away again however that ends.</summary>
    public async Task Cover(int steps, Func<Task> change)
    {
        await Load(SceneTypeEnum.LoadingScreen);
        try
        {
            signalBus.Fire(new LoadingScreenSetupSignal { Count = steps });
            await waits.Milliseconds(FadeInMilliseconds, lifetime);
            await change();
            await waits.Milliseconds(SettleMilliseconds, lifetime);
            signalBus.Fire(new LoadingScreenProgressSignal { FadeOut = true });
            await waits.Milliseconds(FadeOutMilliseconds, lifetime);
        }
        finally
        {
            Unload(SceneTypeEnum.LoadingScreen);
        }
    }

    /// <summary>Moves the loading screen's bar on by one step.</summary>
    public void Progress() => signalBus.Fire<LoadingScreenProgressSignal>();
}
