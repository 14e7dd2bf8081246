namespace Quenvell.Data;

/// <summary>Settings for healing in the med pod.</summary>
public sealed class HealingStructureCollectModel : IConfigurationAsset
{
    /// <summary>The resource that pays for healing.</summary>
    public ResourceTypeEnum ResourceType { get; set; }
}
