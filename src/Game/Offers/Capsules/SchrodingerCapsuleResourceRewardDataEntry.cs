namespace Quenvell.Data;

public sealed class SchrodingerCapsuleResourceRewardDataEntry
{
    public ResourceTypeEnum ResourceType { get; set; }

    /// <summary>Amount for a player without a level.</summary>
    public float BaseCount { get; set; }

    /// <summary>Colour of the light of the reward, as #RRGGBB.</summary>
    public string Light { get; set; } = "#FFFFFF";

    /// <summary>Key of the template that shows the resource, if it isn't that of the pool.</summary>
    public string? CustomPrefab { get; set; }
}
