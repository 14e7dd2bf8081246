namespace Quenvell.Game;

/// <summary>Draws a planet of a solar system on its way, and who lives there.</summary>
public sealed class SettledPlanetPainter(
    StarMediator stars, PlanetManager planets, CivilizationMediator civilizations, PlanetPainter painter, OrbitPainter orbits, SettlementPainter settlements,
    StarPainter starPainter, TownStages stages, Celebrations celebrations, FireworksPainter fireworks)
{
    /// <summary>A planet that is being built is hot, and its way is dim.</summary>
    private const float UnfinishedOrbit = 0.45f;

    private static readonly Vector3 OrbitColour = new(0.40f, 0.58f, 1);

    /// <param name="frame">The picture.</param>
    /// <param name="planet">The planet.</param>
    /// <param name="place">Where it is now.</param>
    /// <param name="settled">How much of its settlement stands already, from 0 to 1.</param>
    public void Draw(Frame frame, in PlanetComponentData planet, Vector3 place, float settled = 1)
    {
        var (isFinished, away) = (planet.Planet.CurrentPlanetState == PlanetStateEnum.Production, place - planet.Centre);
        orbits.DrawOrbit(frame, planet.Centre, planet.OrbitRadius, OrbitColour, MathF.Atan2(away.Z, away.X), isFinished ? 1 : UnfinishedOrbit);
        if (civilizations.GetDataFromSave(planet.Planet.UID) is not { } civilization)
        {
            DrawPlanet(frame, planet, place, lamps: 0);
            return;
        }

        var growth = celebrations.Feast.GrowthOf(civilization.UID, stages.GrowthOf(civilization));
        DrawPlanet(frame, planet, place, settled * SettlementPainter.LampsAt(growth));
        settlements.Draw(frame, place, planet.PlanetRadius, civilization.CivilizationType, growth, settled);
        if (celebrations.Feast.SecondsAt(civilization.UID) is { } seconds)
            fireworks.Draw(frame, place, planet.PlanetRadius, civilization.CivilizationType, seconds, celebrations.Feast.IsGreat);
    }

    /// <summary>What its star casts on it.</summary>
    public Vector3 LightOf(in PlanetComponentData planet) =>
        starPainter.LightOf(stars.GetDataFromSave(planet.Planet.ParentUID)?.SupernovaRemnantType ?? StructureTypeEnum.None);

    private void DrawPlanet(Frame frame, in PlanetComponentData planet, Vector3 place, float lamps) => painter.Draw(
        frame, planet.Planet.StructureType, place, planet.PlanetRadius, planet.Centre, LightOf(planet), lamps, 1 - planets.GetBuiltPart(planet.Planet),
        planet.Planet.Category);
}
