namespace Quenvell.Data;

public enum ReachPointTypeEnum
{
    None = 0,
    FlashingPoint = 1,
}
