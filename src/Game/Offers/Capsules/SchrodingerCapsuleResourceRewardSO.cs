namespace Quenvell.Data;

public sealed class SchrodingerCapsuleResourceRewardSO : SchrodingerCapsuleBaseRewardSO
{
    public List<SchrodingerCapsuleResourceRewardDataEntry> AvailableResourceRewards { get; set; } = [];
}
