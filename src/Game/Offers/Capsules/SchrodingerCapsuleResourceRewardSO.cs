namespace Quenvell.Data;

public sealed class SchrodingerCapsuleResourceRewardSO : SchrodingerCapsuleBaseRewardSO
{
    public List<SchrodingerCapsuleResourceRewardDataEntry> AvailableResourceRewards { get; set; } = [];

    /// <summary>Presents for players who have plenty of the common resources.</summary>
    public List<CapsulePresentSO> Presents { get; set; } = [];

    /// <summary>The treasure of a golden capsule for players who lack nothing else.</summary>
    public CapsulePresentSO Treasure { get; set; } = new();

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Resource;
}
