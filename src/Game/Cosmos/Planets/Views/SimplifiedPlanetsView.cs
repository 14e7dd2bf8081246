namespace Quenvell.Game;

/// <summary>Shows the planets of a sector from far above, each on its orbit.</summary>
public sealed class SimplifiedPlanetsView : DrawnComponent
{
    private const float Radius = 32;
    private const float GasRadius = 44;

    /// <summary>From far above, planets would hardly seem to move at their own speed.</summary>
    private const float SpeedMultiplier = 4;

    private static readonly Vector3 OrbitColour = new(0.30f, 0.44f, 0.80f);

    private GalaxySectorController _sector = null!;
    private PlanetManager _planets = null!;
    private PlanetsSO _settings = null!;
    private StarMediator _stars = null!;
    private CivilizationMediator _civilizations = null!;
    private PlanetPainter _painter = null!;
    private OrbitPainter _orbits = null!;
    private StarPainter _starPainter = null!;
    private SettlementPainter _settlements = null!;
    private TownStages _stages = null!;

    public void Init(
        GalaxySectorController sector, PlanetManager planets, PlanetsSO settings, StarMediator stars, CivilizationMediator civilizations,
        PlanetPainter painter, OrbitPainter orbits, StarPainter starPainter, SettlementPainter settlements, TownStages stages)
    {
        (_sector, _planets, _settings) = (sector, planets, settings);
        (_stars, _civilizations, _painter, _orbits, _starPainter) = (stars, civilizations, painter, orbits, starPainter);
        (_settlements, _stages) = (settlements, stages);
    }

    public override void Draw(Frame frame)
    {
        if (_sector.SeenSector is null) return;
        foreach (var planet in _planets.GetDataFromSave())
        {
            if (!planet.IsSlot && _stars.GetDataFromSave(planet.ParentUID) is { } star) Draw(frame, planet, star);
        }
    }

    private void Draw(Frame frame, PlanetData planet, StarData star)
    {
        var remnant = _stars.GetSupernovaRemnantConfigurations().GetValueOrDefault(star.SupernovaRemnantType)?.Radius ?? 0;
        var orbit = PlanetUtilsSystem.CalculateOrbitRadius(remnant, PlanetUtilsSystem.DistanceBetweenSimplifiedPlanets, planet.Orbit);
        if (!frame.View.Sees(star.StarPosition, orbit + GasRadius)) return;
        var own = PlanetUtils.OwnOf(planet);
        var angle = (float)((own * MathF.Tau + _settings.Planets[planet.StructureType].Speed * SpeedMultiplier / orbit * frame.Time) % MathF.Tau);
        var place = star.StarPosition + Bearing.At(angle) * orbit;
        var radius = planet.PlanetGroupType == PlanetGroupTypeEnum.PlanetGas ? GasRadius : Radius;
        var people = _civilizations.GetDataFromSave(planet.UID);
        var (type, growth) = people is null ? default : (people.CivilizationType, _stages.GrowthOf(people));
        _orbits.DrawOrbit(frame, star.StarPosition, orbit, people is null ? OrbitColour : _settlements.LightOf(type), angle);
        var drawn = new DrawnPlanet(
            planet.StructureType, place, radius, _settlements.LampsOf(type, growth), 1 - _planets.GetBuiltPart(planet), planet.Category, own);
        _painter.Draw(frame, drawn, star.StarPosition, _starPainter.LightOf(star.SupernovaRemnantType, star.StarPosition));
        _settlements.Draw(frame, place, radius, type, growth);
    }
}
