namespace Quenvell.Data;

/// <summary>What a click in the world can open.</summary>
public enum CommandTypeEnum
{
    None = 0,
    StarOpenUI = 1,
    GravitonOpenUI = 2,
}
