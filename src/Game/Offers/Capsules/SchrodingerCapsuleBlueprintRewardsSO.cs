namespace Quenvell.Data;

public sealed class SchrodingerCapsuleBlueprintRewardsSO : SchrodingerCapsuleBaseRewardSO
{
    public List<BlueprintTypeEnum> AvailableBlueprintList { get; set; } = [];

    /// <summary>Blueprints in golden capsules for players who have found all others.</summary>
    public List<BlueprintTypeEnum> RareBlueprintList { get; set; } = [];

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Blueprint;
}
