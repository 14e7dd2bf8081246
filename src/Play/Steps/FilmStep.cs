namespace Quenvell.Play;

/// <summary>Takes pictures at intervals while the next steps are done.</summary>
internal sealed class FilmStep(string name, int pictures, int ticksApart) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        play.Film(name, pictures, ticksApart);
        return true;
    }
}
