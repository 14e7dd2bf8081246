namespace Quenvell.Game;

/// <summary>Draws a planet of a solar system with its orbit and its town.</summary>
public sealed class SettledPlanetPainter(
    StarMediator stars, CivilizationMediator civilizations, PlanetPainter painter, OrbitPainter orbits, SettlementPainter settlements, StarPainter starPainter)
{
    private static readonly Vector3 OrbitColour = new(0.40f, 0.58f, 1);

    public void Draw(Frame frame, in PlanetComponentData planet, Vector3 place)
    {
        orbits.DrawOrbit(frame, planet.Centre, planet.OrbitRadius, OrbitColour, Bearing.Of(place - planet.Centre));
        var people = civilizations.GetDataFromSave(planet.Planet.UID)?.CivilizationType ?? CivilizationTypeEnum.None;
        var drawn = DrawnPlanet.Of(planet.Planet, place, planet.PlanetRadius) with { Lamps = settlements.LightOf(people) };
        painter.Draw(frame, drawn, planet.Centre, LightOf(planet));
        settlements.Draw(frame, place, planet.PlanetRadius, people);
    }

    /// <summary>Returns the colour of the star's light on the planet.</summary>
    public Vector3 LightOf(in PlanetComponentData planet) =>
        starPainter.LightOf(stars.GetDataFromSave(planet.Planet.ParentUID)?.SupernovaRemnantType ?? StructureTypeEnum.None);
}
