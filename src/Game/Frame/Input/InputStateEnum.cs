namespace Quenvell.Game;

/// <summary>What the player's input does. None asks for the previous state.</summary>
public enum InputStateEnum
{
    None = 0,
    Default = 1,
    Placement = 2,
    Block = 3,
    SolarSystem = 4,
}
