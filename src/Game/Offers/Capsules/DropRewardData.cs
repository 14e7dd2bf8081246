namespace Quenvell.Data;

/// <summary>A reward that comes out of a capsule.</summary>
public abstract class BaseDropRewardData
{
    /// <summary>Key of the template that shows the reward.</summary>
    public required string VisualPrefab { get; init; }

    public required string DisplayText { get; init; }

    /// <summary>The resource, or the product of the blueprint.</summary>
    public required ResourceTypeEnum ResourceType { get; init; }

    /// <summary>Colour of the light of the reward, as #RRGGBB.</summary>
    public required string Light { get; init; }
}

public sealed class ResourceDropRewardData : BaseDropRewardData
{
    public required double Count { get; init; }
}

public sealed class BlueprintDropRewardData : BaseDropRewardData
{
    public required BlueprintTypeEnum BlueprintType { get; init; }
}
