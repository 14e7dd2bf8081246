namespace Quenvell.Game;

/// <summary>Shows the planets of a sector from far above, each on its orbit.</summary>
public sealed class SimplifiedPlanetsView : DrawnComponent
{
    /// <summary>From far above, planets would hardly seem to move at their own speed.</summary>
    private const float SpeedMultiplier = 4;

    private GalaxySectorController _sector = null!;
    private PlanetMediator _planets = null!;
    private PlanetsSO _settings = null!;
    private StarMediator _stars = null!;
    private DistantPlanetPainter _painter = null!;

    public void Init(GalaxySectorController sector, PlanetMediator planets, PlanetsSO settings, StarMediator stars, DistantPlanetPainter painter) =>
        (_sector, _planets, _settings, _stars, _painter) = (sector, planets, settings, stars, painter);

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
        var speed = _settings.Planets[planet.StructureType].Speed * SpeedMultiplier / orbit;
        var angle = (float)((PlanetUtils.OwnOf(planet) * MathF.Tau + speed * frame.Time) % MathF.Tau);
        _painter.Draw(frame, planet, star, orbit, angle);
    }
}
