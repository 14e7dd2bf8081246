namespace Quenvell.Data;

/// <summary>The blueprints that capsules can hold.</summary>
public sealed class SchrodingerCapsuleBlueprintRewardsSO : SchrodingerCapsuleBaseRewardSO
{
    public List<BlueprintTypeEnum> AvailableBlueprintList { get; set; } = [];

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Blueprint;
}
