namespace Quenvell.Data;

/// <summary>What a capsule can hold.</summary>
public enum SchrodingerCapsuleRewardTypeEnum
{
    None = 0,
    Resource = 1,
    Blueprint = 2,
}
