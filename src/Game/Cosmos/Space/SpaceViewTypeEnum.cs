namespace Quenvell.Game;

/// <summary>The views of the space layer.</summary>
public enum SpaceViewTypeEnum
{
    None = 0,
    SolarSystem = 1,
    GalaxySector = 2,
    Galaxy = 3,
}
