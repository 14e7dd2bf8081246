namespace Quenvell.Data;

/// <summary>The catalogue of resources.</summary>
public sealed class ResourcesDetailsSO : IConfigurationAsset
{
    public Dictionary<ResourceTypeEnum, ResourceDetailsSO> Resources { get; set; } = [];

    /// <summary>Where each resource comes from.</summary>
    public Dictionary<ResourceTypeEnum, ResourceDetailsWindowSO> ResourcesDetails { get; set; } = [];

    /// <summary>The missions after which the player knows a place where resources come from. Peoples are known once they have a town.</summary>
    public Dictionary<ResourceDetailPlaceEnum, MissionIDTypeEnum> KnownPlaces { get; set; } = [];
}
