namespace Quenvell.Main;

/// <summary>Changes scenes, behind the loading screen where the player would see it.</summary>
public sealed class SceneSwitcher(Scenes scenes, SignalBus signalBus, Lifetime lifetime, Waits waits)
{
    private const int FadeInMilliseconds = 1000;
    private const int SettleMilliseconds = 500;
    private const int FadeOutMilliseconds = 600;
    private const int PageMilliseconds = 150;

    public Task Load(SceneTypeEnum scene) => scenes.Load(scene.ToString());

    public void Unload(SceneTypeEnum scene) => scenes.Unload(scene.ToString());

    /// <summary>Holds the loading screen up while the change runs. It goes away again however that ends.</summary>
    /// <param name="isPage">What comes lies beside the game, as the next page does: the way there is as short as it can be.</param>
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

    /// <summary>Moves the loading screen's bar on by one step.</summary>
    public void Progress() => signalBus.Fire<LoadingScreenProgressSignal>();
}
