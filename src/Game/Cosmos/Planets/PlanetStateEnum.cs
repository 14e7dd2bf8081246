namespace Quenvell.Game;

/// <summary>The states of a planet.</summary>
public enum PlanetStateEnum
{
    None = 0,
    Configuration = 1,
    Build = 2,
    Production = 3,
}
