using System.Globalization;

namespace Quenvell.Screens;

/// <summary>The time in an event of which a series shows single moments. The names of the series are seconds since the event began.</summary>
/// <param name="lead">Seconds by which the event starts before the moment.</param>
internal sealed class ShownMoment(GameTime time, float lead)
{
    private double _begin;

    public float Seconds => (float)(time.Elapsed - _begin);

    public void Show(string name) => _begin = time.Elapsed - float.Parse(name, CultureInfo.InvariantCulture) + lead;
}
