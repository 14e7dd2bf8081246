namespace Quenvell.Data;

/// <summary>Windows that a click on the world can open.</summary>
public enum CommandTypeEnum
{
    None = 0,
    StarOpenUI = 1,
    GravitonOpenUI = 2,
}
