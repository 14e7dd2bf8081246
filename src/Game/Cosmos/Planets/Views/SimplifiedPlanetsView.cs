namespace Quenvell.Game;

/// <summary>Shows the planets of a sector from far above, each on its orbit.</summary>
public sealed class SimplifiedPlanetsView : DrawnComponent
{
    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly PlanetAngles _angles = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly DistantPlanetPainter _painter = null!;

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
