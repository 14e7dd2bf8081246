namespace Quenvell.Data;

public enum TreasureStateEnum
{
    Initialize = 0,
    Clicking = 1,
    Summary = 2,
}
