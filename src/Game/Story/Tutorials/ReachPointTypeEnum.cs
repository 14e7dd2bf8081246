namespace Quenvell.Data;

/// <summary>The markers that the player is asked to fly to.</summary>
public enum ReachPointTypeEnum
{
    None = 0,
    FlashingPoint = 1,
}
