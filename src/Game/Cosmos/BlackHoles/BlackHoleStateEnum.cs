/*
 * Growth states in rising order; growth increments them and BlackHolesView uses them as array
 * indices, so the numbers must stay consecutive.
 */
namespace Quenvell.Game;

public enum BlackHoleStateEnum
{
    None = 0,
    BlackHole = 1,
    SupermassiveBlackHole = 2,
    CentralBlackHole = 3,
}
