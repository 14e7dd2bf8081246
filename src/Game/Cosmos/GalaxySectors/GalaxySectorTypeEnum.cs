namespace Quenvell.Game;

/// <summary>The kinds of galaxy sector.</summary>
public enum GalaxySectorTypeEnum
{
    None = 0,
    CentralGalaxySector = 1,
}
