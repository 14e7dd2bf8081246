namespace Quenvell.Data;

/// <summary>What the med pod heals for, and how fast.</summary>
public sealed class HealingStructureCollectModel : IConfigurationAsset
{
    public ResourceTypeEnum ResourceType { get; set; }

    /// <summary>From nothing to full health.</summary>
    public double SecondsForAll { get; set; } = 4;

    public double SecondsBetweenBeats { get; set; } = 0.1;
}
