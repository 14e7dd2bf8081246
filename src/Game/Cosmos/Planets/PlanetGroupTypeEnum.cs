/*
 * Groups of planets, of which DistantPlanetPainter draws gas planets larger than the others.
 */
namespace Quenvell.Game;

public enum PlanetGroupTypeEnum
{
    None = 0,
    PlanetGas = 1,
    PlanetRocky = 2,
    PlanetWater = 3,
    PlanetIce = 4,
}
