namespace Quenvell.Game;

/// <summary>Draws a planet with its orbit and its town as the player sees them from far above.</summary>
public sealed class DistantPlanetPainter(
    PlanetManager planets, CivilizationMediator civilizations, PlanetPainter painter, OrbitPainter orbits, StarPainter starPainter,
    SettlementPainter settlements)
{
    private const float Radius = 32;
    private const float GasRadius = 44;

    /// <summary>Empty orbits are dim, so that the player sees from far away where peoples live.</summary>
    private static readonly Vector3 OrbitColour = new(0.12f, 0.18f, 0.34f);

    /// <param name="orbit">Radius of the orbit.</param>
    /// <param name="angle">Where the planet is on its orbit.</param>
    public void Draw(Frame frame, PlanetData planet, StarData star, float orbit, float angle)
    {
        if (!frame.View.Sees(star.StarPosition, orbit + GasRadius)) return;
        var place = star.StarPosition + Bearing.At(angle) * orbit;
        var radius = planet.PlanetGroupType == PlanetGroupTypeEnum.PlanetGas ? GasRadius : Radius;
        var people = civilizations.GetDataFromSave(planet.UID);
        var type = people?.CivilizationType ?? CivilizationTypeEnum.None;
        orbits.DrawOrbit(frame, star.StarPosition, orbit, people is null ? OrbitColour : settlements.LightOf(type), angle);
        var drawn = DrawnPlanet.Of(planet, place, radius) with { Lamps = settlements.LightOf(type), Youth = 1 - planets.GetBuiltPart(planet) };
        painter.Draw(frame, drawn, star.StarPosition, starPainter.LightOf(star.SupernovaRemnantType, star.StarPosition));
        if (people is not null) settlements.Draw(frame, place, radius, type);
    }
}
