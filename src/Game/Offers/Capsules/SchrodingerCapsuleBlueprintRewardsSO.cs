/*
 * The pool from which a capsule's blueprint is picked once the blueprint needed first is unlocked.
 */
namespace Quenvell.Data;

public sealed class SchrodingerCapsuleBlueprintRewardsSO : SchrodingerCapsuleBaseRewardSO
{
    public List<BlueprintTypeEnum> AvailableBlueprintList { get; set; } = [];
}
