namespace Quenvell.Game;

/// <param name="Radius">Radius without the air.</param>
/// <param name="Lamps">Colour of the lights on the night side. No component is above 1.</param>
/// <param name="Category">0 for the smallest size of its type. Larger planets show more and smaller details.</param>
public readonly record struct DrawnPlanet(
    StructureTypeEnum Type, Vector3 Place, float Radius, Vector3 Lamps = default, float Category = 0)
{
    public static DrawnPlanet Of(PlanetData planet, Vector3 place, float radius) =>
        new(planet.StructureType, place, radius, Category: planet.Category);
}
