/*
 * Counts down once per tick; zero seconds end at once.
 */
namespace Quenvell.Play;

internal sealed class WaitStep(double seconds) : IPlayStep
{
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play) => _left-- <= 0;
}
