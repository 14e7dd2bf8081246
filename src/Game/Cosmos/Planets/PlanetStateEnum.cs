/*
 * Stages of a planet: free orbits are in Configuration, finished planets in Production.
 */
namespace Quenvell.Game;

public enum PlanetStateEnum
{
    None = 0,
    Configuration = 1,
    Build = 2,
    Production = 3,
}
