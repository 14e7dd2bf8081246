namespace Quenvell.Game;

/// <summary>What the player uses their input for.</summary>
public enum InputStateEnum
{
    None = 0,
    Default = 1,
    Placement = 2,
    Block = 3,
    SolarSystem = 4,
}
