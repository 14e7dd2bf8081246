/*
 * Tells apart the expeditions within a group and selects the scene of their portrait.
 */
namespace Quenvell.Game;

public enum ExpeditionTypeEnum
{
    None = 0,
    UniverseScouting = 1,
    ExploreAtomLayer = 2,
    QGPAnalysis = 3,
}
