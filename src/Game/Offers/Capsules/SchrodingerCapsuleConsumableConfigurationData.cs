namespace Quenvell.Data;

/// <summary>A way to fill a capsule.</summary>
public sealed class SchrodingerCapsuleConsumableConfigurationData
{
    /// <summary>The resource that the capsule is in the wallet.</summary>
    public ResourceTypeEnum CapsuleType { get; set; }

    /// <summary>Each entry stands for one reward.</summary>
    public List<SchrodingerCapsuleRewardTypeEnum> RewardList { get; set; } = [];
}
