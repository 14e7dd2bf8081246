namespace Quenvell.Data;

/// <summary>The states of the treasure round.</summary>
public enum TreasureStateEnum
{
    Initialize = 0,
    Clicking = 1,
    Summary = 2,
}
