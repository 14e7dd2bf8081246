namespace Quenvell.Game;

/// <summary>What happens to a world object that was picked.</summary>
public enum CommandTypeEnum
{
    None = 0,
    StarOpenUI = 1,
    GravitonOpenUI = 2,
}
