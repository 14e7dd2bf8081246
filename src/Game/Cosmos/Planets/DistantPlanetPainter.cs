namespace Quenvell.Game;

/// <summary>Draws a planet with its orbit as the player sees them from far above.</summary>
public sealed class DistantPlanetPainter(PlanetPainter painter, OrbitPainter orbits, StarPainter starPainter)
{
    private const float Radius = 32;
    private const float GasRadius = 44;

    private static readonly Vector3 OrbitColour = new(0.45f, 0.62f, 1);

    /// <param name="orbit">Radius of the orbit.</param>
    /// <param name="angle">Where the planet is on its orbit.</param>
    public void Draw(Frame frame, PlanetData planet, StarData star, float orbit, float angle)
    {
        if (!frame.View.Sees(star.StarPosition, orbit + GasRadius)) return;
        var place = star.StarPosition + Bearing.At(angle) * orbit;
        var radius = planet.PlanetGroupType == PlanetGroupTypeEnum.PlanetGas ? GasRadius : Radius;
        orbits.DrawOrbit(frame, star.StarPosition, orbit, OrbitColour, angle);
        painter.Draw(frame, DrawnPlanet.Of(planet, place, radius), star.StarPosition, starPainter.LightOf(star.SupernovaRemnantType));
    }
}
