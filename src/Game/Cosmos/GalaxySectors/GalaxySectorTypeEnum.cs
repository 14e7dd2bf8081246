/*
 * Selects a sector's areas in SpaceSO and decides whether it can hold the singularity.
 */
namespace Quenvell.Game;

public enum GalaxySectorTypeEnum
{
    None = 0,
    CentralGalaxySector = 1,
}
