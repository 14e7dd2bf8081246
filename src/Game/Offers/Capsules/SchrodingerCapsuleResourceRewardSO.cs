namespace Quenvell.Data;

/// <summary>The resources that capsules hold.</summary>
public sealed class SchrodingerCapsuleResourceRewardSO : SchrodingerCapsuleBaseRewardSO
{
    public List<SchrodingerCapsuleResourceRewardDataEntry> AvailableResourceRewards { get; set; } = [];

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Resource;
}
