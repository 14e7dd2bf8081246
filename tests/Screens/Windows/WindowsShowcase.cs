namespace Quenvell.Screens;

/// <summary>Starts the game without its title, and opens the windows.</summary>
internal sealed class WindowsShowcase(Scenes scenes, SubSceneManager subScenes, WindowsModel windows, SignalBus signalBus, Waits waits) : IInitializable, IScreenSeries
{
    public IReadOnlyList<string> Names { get; private set; } = [];

    public void Initialize() => waits.Start(async () =>
    {
        await scenes.Load(nameof(SceneTypeEnum.Game));
        await scenes.Load(nameof(SceneTypeEnum.UI));
        await subScenes.LoadSceneAsync();
        await waits.Seconds(1, scenes.Root.Lifetime);
        signalBus.Fire(new BonusResourcesSignal { Resources = { [ResourceTypeEnum.Quark] = 110, [ResourceTypeEnum.Tachyon] = 3 } });
        Names = [.. windows.Windows.Select(window => window.WindowType.ToString())];
    });

    public void Show(string name)
    {
        signalBus.Fire<CloseAllWindowsSignal>();
        signalBus.Fire(new WindowSignal { WindowType = Enum.Parse<WindowTypeEnum>(name), State = true });
    }
}
