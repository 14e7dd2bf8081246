namespace Quenvell.Game;

/// <summary>The expeditions.</summary>
public enum ExpeditionTypeEnum
{
    None = 0,
    UniverseScouting = 1,
    ExploreAtomLayer = 2,
    QGPAnalysis = 3,
}
