using System.Globalization;

namespace Quenvell.Play;

/// <summary>Decides in which ticks a picture of a film is taken, and names the pictures.</summary>
internal sealed class FilmRoll(string name, int pictures, int ticksApart)
{
    private int _tick;

    public string? NextPicture()
    {
        var (picture, rest) = Math.DivRem(_tick++, ticksApart);
        return rest == 0 && picture < pictures ? string.Create(CultureInfo.InvariantCulture, $"{name}-{picture:000}") : null;
    }
}
