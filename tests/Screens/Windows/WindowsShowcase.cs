namespace Quenvell.Screens;

internal sealed class WindowsShowcase(ThirdWeek week, WindowOpenings openings, WindowsModel windows) : IInitializable, IScreenSeries
{
    /// <summary>The end of the story comes last, since it takes a while to release the picture.</summary>
    public IReadOnlyList<string> Names => week.HasBegun
        ? [.. windows.Windows.Select(window => window.WindowType).OrderBy(type => type is WindowTypeEnum.GameStatementWindow).Select(type => $"{type}")]
        : [];

    public void Initialize() => week.Begin();

    public void Show(string name) => openings.Open(Enum.Parse<WindowTypeEnum>(name));

    public int TicksToSee(string name) => name switch
    {
        nameof(WindowTypeEnum.GameStatementWindow) => 420,
        nameof(WindowTypeEnum.PlanetConfigurationWindow) => 90,
        _ => 0,
    };
}
