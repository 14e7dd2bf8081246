/*
 * Numbers the ten peoples; FireworksPainter computes colours and petals from these values.
 */
namespace Quenvell.Game;

public enum CivilizationTypeEnum
{
    None = 0,
    SulfuricThermobionts = 1,
    SodiumHalobionts = 2,
    MethanogenicArchaea = 3,
    NitrateMicrophages = 4,
    Ferrumcrafters = 5,
    PhosphoBacteria = 6,
    CalciumBuilders = 7,
    AmmoniaSwarmers = 8,
    SiliconBiofilms = 9,
    SelenoSymbionts = 10,
}
