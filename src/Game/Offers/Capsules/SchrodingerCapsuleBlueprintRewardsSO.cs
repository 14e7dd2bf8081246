namespace Quenvell.Data;

public sealed class SchrodingerCapsuleBlueprintRewardsSO : SchrodingerCapsuleBaseRewardSO
{
    public List<BlueprintTypeEnum> AvailableBlueprintList { get; set; } = [];

    /// <summary>Treasures of golden capsules for players who have found all other blueprints.</summary>
    public List<BlueprintTypeEnum> RareBlueprintList { get; set; } = [];

    public override SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.Blueprint;
}
