/*
 * Quits the game at once and keeps its last report.
 */
namespace Quenvell.Play;

internal sealed class QuitStep : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.Quit();
        return true;
    }
}
