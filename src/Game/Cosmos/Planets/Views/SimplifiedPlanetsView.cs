namespace Quenvell.Game;

/// <summary>Shows the planets of a sector from far above, each on its orbit. They begin at other places each time the sector appears.</summary>
public sealed class SimplifiedPlanetsView : DrawnComponent
{
    /// <summary>From far above, planets would hardly seem to move at their own speed.</summary>
    private const float SpeedMultiplier = 4;

    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly DistantPlanetPainter _painter = null!;
    [Service] private readonly SeededRandom _random = null!;

    private bool _isShown;

    /// <summary>Determines where the planets begin.</summary>
    internal int Visit { get; private set; }

    public override void Draw(Frame frame)
    {
        if (_sector.ShownSector is null) return;
        foreach (var planet in _planets.GetDataFromSave())
        {
            if (!planet.IsSlot && _stars.GetDataFromSave(planet.ParentUID) is { } star) Draw(frame, planet, star);
        }
    }

    /// <summary>The sector may have appeared in this tick, and is drawn next.</summary>
    protected override void LateUpdated()
    {
        var wasShown = _isShown;
        _isShown = _sector.ShownSector is not null;
        if (_isShown && !wasShown) Visit = _random.Below(ushort.MaxValue);
    }

    private void Draw(Frame frame, PlanetData planet, StarData star)
    {
        var remnant = _stars.GetSupernovaRemnantConfigurations().GetValueOrDefault(star.SupernovaRemnantType)?.Radius ?? 0;
        var orbit = PlanetUtilsSystem.CalculateOrbitRadius(remnant, PlanetUtilsSystem.DistanceBetweenSimplifiedPlanets, planet.Orbit);
        var speed = _planets.GetPlanetSettings()[planet.StructureType].Speed * SpeedMultiplier;
        var start = SeededRandom.PartOf((planet.NameIndex + Visit) * 31 + planet.Orbit) * MathF.Tau;
        _painter.Draw(frame, planet, star, orbit, (float)((start + frame.Time * speed / orbit) % Math.Tau));
    }
}
