/*
 * Kinds of galaxy, of which GalaxyController gives CentralGalaxy to the one it creates.
 */
namespace Quenvell.Game;

public enum GalaxyTypeEnum
{
    None = 0,
    CentralGalaxy = 1,
}
