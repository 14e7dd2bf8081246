namespace Quenvell.Game;

/// <summary>Shows the planets of a sector from far above, each on its orbit.</summary>
public sealed class SimplifiedPlanetsView : DrawnComponent
{
    private GalaxySectorController _sector = null!;
    private PlanetMediator _planets = null!;
    private PlanetAngles _angles = null!;
    private StarMediator _stars = null!;
    private DistantPlanetPainter _painter = null!;

    public void Init(GalaxySectorController sector, PlanetMediator planets, PlanetAngles angles, StarMediator stars, DistantPlanetPainter painter) =>
        (_sector, _planets, _angles, _stars, _painter) = (sector, planets, angles, stars, painter);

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
        _painter.Draw(frame, planet, star, orbit, _angles.Find(planet, remnant, frame.Part));
    }
}
