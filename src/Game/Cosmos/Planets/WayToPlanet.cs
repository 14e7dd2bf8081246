#pragma warning disable CA1822
namespace Quenvell.Game;

public sealed class WayToPlanet
{
    public PlanetData? Goal => null;

    public bool IsBetweenWindows => false;

    public void Take(PlanetData planet) { }

    public void Take(StarData star) { }

    public void Visit(PlanetData planet, bool isBetweenWindows = false) { }
}
