/*
 * Tells the views of space apart; an unset field holds None.
 */
namespace Quenvell.Game;

public enum SpaceViewTypeEnum
{
    None = 0,
    SolarSystem = 1,
    GalaxySector = 2,
    Galaxy = 3,
}
