/*
 * Checks that orbits have the expected radius and that a step along one covers the right distance.
 */
namespace Quenvell.Tests;

public sealed class PlanetOrbitTest
{
    [Theory]
    [InlineData(50, PlanetUtilsSystem.DistanceBetweenPlanets, 0, 190)]
    [InlineData(50, PlanetUtilsSystem.DistanceBetweenSimplifiedPlanets, 0, 210)]
    [InlineData(20, PlanetUtilsSystem.DistanceBetweenPlanets, 2, 440)]
    public void A_planet_keeps_to_its_orbit_at_its_own_speed(float remnant, float distance, int orbit, float radius)
    {
        var star = new Vector3(1000, 0, -300);
        var place = PlanetUtilsSystem.CalculatePlanetSlotPosition(star, remnant, distance, orbit);
        Assert.Equal(star + new Vector3(radius, 0, 0), place);
        // The start is lifted by one unit to show that the step returns the planet to the star's
        // height. The tolerance below allows for the straight line being shorter than the arc.
        var next = PlanetUtilsSystem.CalculateNextPlanetPositionOnOrbit(place + Vector3.UnitY, star, remnant, 10, 1, distance, orbit);
        Assert.Equal((radius, 0), (MathF.Round(Vector3.Distance(star, next)), next.Y));
        Assert.Equal(10, Vector3.Distance(place, next), 0.05);
    }
}
