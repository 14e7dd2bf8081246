namespace Quenvell.Data;

/// <summary>The catalogue of resources.</summary>
public sealed class ResourcesDetailsSO : IConfigurationAsset
{
    public Dictionary<ResourceTypeEnum, ResourceDetailsSO> Resources { get; set; } = [];

    /// <summary>Where each resource comes from.</summary>
    public Dictionary<ResourceTypeEnum, ResourceDetailsWindowSO> ResourcesDetails { get; set; } = [];
}
