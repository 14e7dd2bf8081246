namespace Quenvell.Data;

/// <summary>What the pools of a capsule's rewards have in common.</summary>
public abstract class SchrodingerCapsuleBaseRewardSO : IConfigurationAsset
{
    /// <summary>The template of the object that the opening shows for a reward.</summary>
    public string VisualPrefabPlaceholder { get; set; } = "";

    /// <summary>The colour in which it shines, as #RRGGBB.</summary>
    public string Light { get; set; } = "#FFFFFF";

    /// <summary>The kind of reward that the pool gives.</summary>
    public virtual SchrodingerCapsuleRewardTypeEnum GetRewardType() => SchrodingerCapsuleRewardTypeEnum.None;
}
