namespace Quenvell.Data;

/// <summary>What the med pod heals for, and when.</summary>
public sealed class HealingStructureCollectModel : IConfigurationAsset
{
    public ResourceTypeEnum ResourceType { get; set; }

    /// <summary>Until then the player has paid nothing.</summary>
    public double SecondsToLieDown { get; set; } = 1;
}
