namespace Quenvell.Game;

/// <summary>Draws a planet of a solar system with its orbit and its town.</summary>
public sealed class SettledPlanetPainter(
    StarMediator stars, PlanetHeat heat, CivilizationMediator civilizations, PlanetPainter painter, OrbitPainter orbits, SettlementPainter settlements,
    StarPainter starPainter)
{
    /// <summary>Brightness of the orbit while the planet is being built.</summary>
    private const float UnfinishedOrbit = 0.45f;

    /// <summary>Brightness of the orbit of a settled planet.</summary>
    private const float SettledOrbit = 1.8f;

    private static readonly Vector3 OrbitColour = new(0.40f, 0.58f, 1);

    /// <param name="settled">How much of the town already stands, from 0 to 1.</param>
    public void Draw(Frame frame, in PlanetComponentData planet, Vector3 place, float settled = 1)
    {
        var isFinished = planet.Planet.CurrentPlanetState == PlanetStateEnum.Production;
        var away = place - planet.Centre;
        var civilization = civilizations.GetDataFromSave(planet.Planet.UID);
        var colour = civilization is null ? OrbitColour : Vector3.Lerp(OrbitColour, settlements.LightOf(civilization.CivilizationType) * SettledOrbit, settled);
        orbits.DrawOrbit(frame, planet.Centre, planet.OrbitRadius, colour, Bearing.Of(away), isFinished ? 1 : UnfinishedOrbit);
        if (civilization is null)
        {
            DrawPlanet(frame, planet, place, lamps: default);
            return;
        }

        DrawPlanet(frame, planet, place, settled * settlements.LightOf(civilization.CivilizationType));
        settlements.Draw(frame, place, planet.PlanetRadius, civilization.CivilizationType, settled);
    }

    /// <summary>Returns the colour of the star's light on the planet.</summary>
    public Vector3 LightOf(in PlanetComponentData planet) =>
        starPainter.LightOf(stars.GetDataFromSave(planet.Planet.ParentUID)?.SupernovaRemnantType ?? StructureTypeEnum.None, planet.Centre);

    private void DrawPlanet(Frame frame, in PlanetComponentData planet, Vector3 place, Vector3 lamps)
    {
        var data = planet.Planet;
        var drawn = DrawnPlanet.Of(data, place, planet.PlanetRadius) with { Lamps = lamps, Youth = heat.Of(data) };
        painter.Draw(frame, drawn, planet.Centre, LightOf(planet));
    }
}
