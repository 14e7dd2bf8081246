namespace Quenvell.Game;

/// <summary>The kinds of solar system.</summary>
public enum SolarSystemTypeEnum
{
    None = 0,
    BasicSolarSystem = 1,
}
