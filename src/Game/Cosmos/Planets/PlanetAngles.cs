namespace Quenvell.Game;

/// <summary>Knows where planets are on their orbits, so that the player finds them at the same places when they enter or leave a solar system.</summary>
public sealed class PlanetAngles(GalaxySectorController sector, PlanetsSO settings, GameTime time) : ITickable
{
    /// <summary>From far above, planets would hardly seem to move at their own speed.</summary>
    private const double SpeedFromAfar = 4;

    private double _seconds;
    private double _step;

    public void Tick()
    {
        _step = time.Delta * (sector.SeenSector is null ? 1 : SpeedFromAfar);
        _seconds += _step;
    }

    /// <summary>Returns the angle of a planet in radians, for <see cref="Bearing.At"/>.</summary>
    /// <param name="remnant">Radius of the star remnant that it circles.</param>
    /// <param name="part">The moment between the last two ticks.</param>
    public float Find(PlanetData planet, float remnant, float part = 1)
    {
        var speed = settings.Planets[planet.StructureType].Speed;
        var orbit = PlanetUtilsSystem.CalculateOrbitRadius(remnant, PlanetUtilsSystem.DistanceBetweenPlanets, planet.Orbit);
        return (float)((PlanetUtils.OwnOf(planet) * Math.Tau + (_seconds - (1 - part) * _step) * speed / orbit) % Math.Tau);
    }
}
