namespace Quenvell.Game;

public static class PlanetUtils
{
    /// <summary>The innermost planet is called b, since a is the star itself.</summary>
    private const char InitialPlanetCharacter = 'b';

    public static char GetPlanetSymbolByOrbit(int orbit) => (char)(InitialPlanetCharacter + orbit);
}
