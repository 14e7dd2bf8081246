namespace Quenvell.Data;

/// <summary>Settings for healing in the med pod.</summary>
public sealed class HealingStructureCollectModel : IConfigurationAsset
{
    public ResourceTypeEnum ResourceType { get; set; }

    /// <summary>Seconds until the player pays. Before that, they can leave for free.</summary>
    public double SecondsToLieDown { get; set; } = 1;
}
