namespace Quenvell.Screens;

/// <summary>Opens the windows.</summary>
internal sealed class WindowsShowcase(RunningGame game, Scenes scenes, WindowsModel windows, SignalBus signalBus, Waits waits) : IInitializable, IScreenSeries
{
    public IReadOnlyList<string> Names { get; private set; } = [];

    public void Initialize() => waits.Start(async () =>
    {
        await game.Open(withInterface: true);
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
