namespace Quenvell.Game;

public static class PlanetUtils
{
    /// <summary>The innermost planet is called b, since a is the star itself.</summary>
    private const char InitialPlanetCharacter = 'b';

    /// <summary>Returns a random number from 0 to 1 that belongs to this planet.</summary>
    public static float OwnOf(PlanetData planet) => OwnOf(planet.NameIndex, planet.Orbit);

    internal static float OwnOf(int nameIndex, int orbit) => SeededRandom.PartOf(nameIndex * 31 + orbit);

    public static char GetPlanetSymbolByOrbit(int orbit) => (char)(InitialPlanetCharacter + orbit);
}
