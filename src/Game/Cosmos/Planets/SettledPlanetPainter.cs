namespace Quenvell.Game;

/// <summary>Draws a planet of a solar system on its way, and who lives there.</summary>
public sealed class SettledPlanetPainter(
    StarMediator stars, PlanetManager planets, CivilizationMediator civilizations, PlanetPainter painter, OrbitPainter orbits, SettlementPainter settlements,
    StarPainter starPainter)
{
    /// <summary>A planet that is being built is hot, and its way is dim.</summary>
    private const float UnfinishedOrbit = 0.45f;

    /// <summary>So much of the night side is lit at first.</summary>
    private const float FirstLamps = 0.35f;

    private static readonly Vector3 OrbitColour = new(0.40f, 0.58f, 1);

    /// <param name="frame">The picture.</param>
    /// <param name="planet">The planet.</param>
    /// <param name="place">Where it is now.</param>
    /// <param name="settled">How much of its settlement stands already, from 0 to 1.</param>
    public void Draw(Frame frame, in PlanetComponentData planet, Vector3 place, float settled = 1)
    {
        var (isFinished, away) = (planet.Planet.CurrentPlanetState == PlanetStateEnum.Production, place - planet.Centre);
        orbits.DrawOrbit(frame, planet.Centre, planet.OrbitRadius, OrbitColour, MathF.Atan2(away.Z, away.X), isFinished ? 1 : UnfinishedOrbit);
        var civilization = civilizations.GetDataFromSave(planet.Planet.UID);
        var growth = civilization is null ? 0 : CivilizationManager.GrowthOf(civilization);
        painter.Draw(
            frame, planet.Planet.StructureType, place, planet.PlanetRadius, planet.Centre,
            LightOf(planet), civilization is null ? 0 : settled * float.Lerp(FirstLamps, 1, growth),
            youth: 1 - planets.GetBuiltPart(planet.Planet));
        if (civilization is not null) settlements.Draw(frame, place, planet.PlanetRadius, civilization.CivilizationType, growth, settled);
    }

    /// <summary>What its star casts on it.</summary>
    public Vector3 LightOf(in PlanetComponentData planet) =>
        starPainter.LightOf(stars.GetDataFromSave(planet.Planet.ParentUID)?.SupernovaRemnantType ?? StructureTypeEnum.None);
}
