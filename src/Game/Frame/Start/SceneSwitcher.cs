namespace Quenvell.Main;

/// <summary>Loads and unloads scenes, with the loading screen if wanted.</summary>
public sealed class SceneSwitcher(Scenes scenes, SignalBus signalBus, Lifetime lifetime, Waits waits)
{
    private const int FadeInMilliseconds = 1000;
    private const int SettleMilliseconds = 500;
    private const int FadeOutMilliseconds = 600;
    private const int PageMilliseconds = 150;

    public Task Load(SceneTypeEnum scene) => scenes.Load(scene.ToString());

    public void Unload(SceneTypeEnum scene) => scenes.Unload(scene.ToString());

    /// <summary>Shows the loading screen during the change, and removes it even if the change fails.</summary>
    /// <param name="isPage">Whether the change is short, like turning a page.</param>
    public async Task Cover(int steps, Func<Task> change, bool isPage = false)
    {
        await Load(SceneTypeEnum.LoadingScreen);
        try
        {
            signalBus.Fire(new LoadingScreenSetupSignal { Count = steps, IsPage = isPage });
            await waits.Milliseconds(isPage ? PageMilliseconds : FadeInMilliseconds, lifetime);
            await change();
            if (isPage) await waits.NextTick(lifetime);
            else await waits.Milliseconds(SettleMilliseconds, lifetime);
            signalBus.Fire(new LoadingScreenProgressSignal { FadeOut = true });
            await waits.Milliseconds(isPage ? PageMilliseconds : FadeOutMilliseconds, lifetime);
        }
        finally
        {
            Unload(SceneTypeEnum.LoadingScreen);
        }
    }

    /// <summary>Completes one step on the loading screen.</summary>
    public void Progress() => signalBus.Fire<LoadingScreenProgressSignal>();
}
