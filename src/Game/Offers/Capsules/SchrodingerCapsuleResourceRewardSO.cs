namespace Quenvell.Data;

/// <summary>The resources that capsules hold.</summary>
public sealed class SchrodingerCapsuleResourceRewardSO : SchrodingerCapsuleBaseRewardSO
{
    public List<SchrodingerCapsuleResourceRewardDataEntry> AvailableResourceRewards { get; set; } = [];

    /// <summary>
    /// Of an element for which one of his peoples wishes, for a player without a level. It shines in the
    /// <see cref="SchrodingerCapsuleBaseRewardSO.Light"/> of the pool.
    /// </summary>
    public float WishedBaseCount { get; set; } = 40;

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Resource;
}
