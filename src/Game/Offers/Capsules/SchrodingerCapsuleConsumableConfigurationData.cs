namespace Quenvell.Data;

/// <summary>A way to fill a capsule.</summary>
public sealed class SchrodingerCapsuleConsumableConfigurationData
{
    /// <summary>The resource that the capsule is in the wallet.</summary>
    public ResourceTypeEnum CapsuleType { get; set; }

    /// <summary>How often this filling is chosen, compared with the others.</summary>
    public int Weight { get; set; } = 1;

    /// <summary>Factor for the amounts of common resources.</summary>
    public int Times { get; set; } = 1;

    /// <summary>Each entry stands for one reward. A capsule with a treasure shines golden.</summary>
    public List<SchrodingerCapsuleRewardTypeEnum> RewardList { get; set; } = [];
}
