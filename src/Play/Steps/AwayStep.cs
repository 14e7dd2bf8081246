namespace Quenvell.Play;

/// <summary>Lets the wall clock move on. That of a window which is played can't be moved, so there it is left out.</summary>
internal sealed class AwayStep(TimeSpan time) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.LetPass(time);
        return true;
    }
}
