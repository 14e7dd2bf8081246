namespace Quenvell.Data;

/// <summary>The catalogue of resources.</summary>
public sealed class ResourcesDetailsSO : IConfigurationAsset
{
    /// <summary>Every resource that the wallet can hold.</summary>
    public Dictionary<ResourceTypeEnum, ResourceDetailsSO> Resources { get; set; } = [];

    /// <summary>Where each resource comes from.</summary>
    public Dictionary<ResourceTypeEnum, ResourceDetailsWindowSO> ResourcesDetails { get; set; } = [];
}
