namespace Quenvell.Play;

/// <summary>Lets the camera run while the next steps are done.</summary>
internal sealed class FilmStep(string name, int pictures, int ticksApart) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.Film(name, pictures, ticksApart);
        return true;
    }
}
