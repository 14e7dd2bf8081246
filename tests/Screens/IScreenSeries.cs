namespace Quenvell.Screens;

/// <summary>Bound by a screen that has several things to show, one after another.</summary>
public interface IScreenSeries
{
    /// <summary>Empty until the first can be shown.</summary>
    IReadOnlyList<string> Names { get; }

    void Show(string name);

    /// <summary>How long it takes at least until there is something to see.</summary>
    int TicksToSee(string name) => 0;
}
