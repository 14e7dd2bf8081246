/*
 * Runs the given action once and ends in the same tick.
 */
namespace Quenvell.Play;

/// <summary>Does something at once.</summary>
internal sealed class ActStep(Action<Playthrough> act) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        act(play);
        return true;
    }
}
