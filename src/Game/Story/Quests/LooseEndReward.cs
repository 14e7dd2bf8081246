namespace Quenvell.Data;

/// <summary>What one of the goals after the last quest pays.</summary>
public sealed class LooseEndReward : IConfigurationAsset
{
    /// <summary>The part of his suit that is golden from then on.</summary>
    public SuitPartsEnum Gold { get; set; }

    public int Experience { get; set; }

    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];
}
