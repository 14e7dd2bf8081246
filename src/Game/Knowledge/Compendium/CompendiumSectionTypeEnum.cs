/*
 * Ties each CompendiumPage to the CompendiumSection under whose heading it is listed.
 */
namespace Quenvell.Data;

public enum CompendiumSectionTypeEnum
{
    None = 0,
    Bossons = 1,
    Atoms = 2,
    Equations = 3,
    VantorNumbers = 4,
    Space = 5,
    Miller = 6,
    Epoch = 7,
    Isotopes = 8,
    Structures = 9,
}
