namespace Quenvell.Screens;

/// <summary>Opens the windows.</summary>
internal sealed class WindowsShowcase(ThirdWeek week, WindowOpenings openings, WindowsModel windows) : IInitializable, IScreenSeries
{
    public IReadOnlyList<string> Names => week.HasBegun ? [.. windows.Windows.Select(window => $"{window.WindowType}")] : [];

    public void Initialize() => week.Begin();

    public void Show(string name) => openings.Open(Enum.Parse<WindowTypeEnum>(name));
}
