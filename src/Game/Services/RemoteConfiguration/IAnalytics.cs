namespace Quenvell.Game;

public interface IAnalytics
{
    void LogEvent(string name);
}
