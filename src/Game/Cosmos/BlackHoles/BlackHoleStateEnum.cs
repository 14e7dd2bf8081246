namespace Quenvell.Game;

/// <summary>How far a black hole has grown.</summary>
public enum BlackHoleStateEnum
{
    None = 0,
    BlackHole = 1,
    SupermassiveBlackHole = 2,
    CentralBlackHole = 3,
}
