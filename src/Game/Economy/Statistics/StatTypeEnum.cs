/*
 * Keys by which StatsManager looks up, changes and saves its figures.
 */
namespace Quenvell.Game;

public enum StatTypeEnum
{
    None = 0,
    StarCount = 1,
    GravitonCount = 2,
    Epoch = 3,
    Level = 4,
    OfflineExp = 5,
    OfflineElementaryParticles = 6,
    OfflineAtoms = 7,
}
