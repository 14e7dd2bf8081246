namespace Quenvell.Data;

/// <summary>A resource that a capsule can hold.</summary>
public sealed class SchrodingerCapsuleResourceRewardDataEntry
{
    public ResourceTypeEnum ResourceType { get; set; }

    /// <summary>For a player without a level.</summary>
    public float BaseCount { get; set; }

    /// <summary>The colour in which it shines, as #RRGGBB.</summary>
    public string Light { get; set; } = "#FFFFFF";

    /// <summary>Shown in place of what all resources have.</summary>
    public string? CustomPrefab { get; set; }
}
