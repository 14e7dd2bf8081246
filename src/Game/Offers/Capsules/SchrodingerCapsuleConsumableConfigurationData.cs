namespace Quenvell.Data;

/// <summary>A capsule and how it is filled.</summary>
public sealed class SchrodingerCapsuleConsumableConfigurationData
{
    /// <summary>The capsule in the wallet.</summary>
    public ResourceTypeEnum CapsuleType { get; set; }

    /// <summary>One drop for each entry.</summary>
    public List<SchrodingerCapsuleRewardTypeEnum> RewardList { get; set; } = [];
}
