namespace Quenvell.Play;

/// <summary>Waits until the condition is met. Fails after the given time.</summary>
internal sealed class UntilStep(PlayCondition condition, double seconds) : IPlayStep
{
    private int _left = (int)(seconds * GameTime.TicksPerSecond);

    public bool IsDone(Playthrough play)
    {
        if (condition.Holds(play.View)) return true;
        return _left-- > 0 ? false : throw new PlayException($"'{condition}' does not hold");
    }
}
