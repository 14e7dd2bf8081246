namespace Quenvell.Game;

/// <summary>The kinds of galaxy.</summary>
public enum GalaxyTypeEnum
{
    None = 0,
    CentralGalaxy = 1,
}
