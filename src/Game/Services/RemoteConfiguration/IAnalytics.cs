namespace Quenvell.Game;

/// <summary>Counts events by name.</summary>
public interface IAnalytics
{
    void LogEvent(string name);
}
