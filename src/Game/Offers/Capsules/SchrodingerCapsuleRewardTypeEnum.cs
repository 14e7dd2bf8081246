namespace Quenvell.Data;

public enum SchrodingerCapsuleRewardTypeEnum
{
    None = 0,
    Resource = 1,
    Blueprint = 2,
}
