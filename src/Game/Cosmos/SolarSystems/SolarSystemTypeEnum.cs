/*
 * Tells kinds of solar system apart; a new SolarSystemData starts as None.
 */
namespace Quenvell.Game;

public enum SolarSystemTypeEnum
{
    None = 0,
    BasicSolarSystem = 1,
}
