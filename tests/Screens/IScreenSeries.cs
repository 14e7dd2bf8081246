namespace Quenvell.Screens;

/// <summary>Bound by a screen that shows several things one after another.</summary>
public interface IScreenSeries
{
    /// <summary>Empty until the first one can be shown.</summary>
    IReadOnlyList<string> Names { get; }

    void Show(string name);

    /// <summary>Returns the minimum number of ticks until something is visible.</summary>
    int TicksToSee(string name) => 0;
}
