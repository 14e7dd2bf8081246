/*
 * Starts a game at once, or fails if one runs.
 */
namespace Quenvell.Play;

internal sealed class StartStep : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.Start();
        return true;
    }
}
