namespace Quenvell.Data;

/// <summary>What the med pod heals for.</summary>
public sealed class HealingStructureCollectModel : IConfigurationAsset
{
    public ResourceTypeEnum ResourceType { get; set; }
}
