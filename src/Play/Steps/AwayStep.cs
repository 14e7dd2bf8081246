namespace Quenvell.Play;

/// <summary>Advances the system clock of the game. With a real window this does nothing, since its clock can't be changed.</summary>
internal sealed class AwayStep(TimeSpan time) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.LetPass(time);
        return true;
    }
}
