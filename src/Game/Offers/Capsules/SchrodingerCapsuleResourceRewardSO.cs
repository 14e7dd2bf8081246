namespace Quenvell.Data;

public sealed class SchrodingerCapsuleResourceRewardSO : SchrodingerCapsuleBaseRewardSO
{
    public List<SchrodingerCapsuleResourceRewardDataEntry> AvailableResourceRewards { get; set; } = [];

    /// <summary>Amount of an element that a civilization wishes for, for a player without a level.</summary>
    public float WishedBaseCount { get; set; } = 40;

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Resource;
}
