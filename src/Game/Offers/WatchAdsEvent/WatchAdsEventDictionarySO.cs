namespace Quenvell.Data;

/// <summary>The events that pay for watching videos, by the resource that they pay.</summary>
public sealed class WatchAdsEventDictionarySO
{
    public Dictionary<ResourceTypeEnum, WatchAdsEventSO> WatchAdsEventDictionary { get; set; } = [];
}

/// <summary>What an event pays for watching videos.</summary>
public sealed class WatchAdsEventSO : IConfigurationAsset
{
    public ResourceTypeEnum ResourceTypes { get; set; }

    /// <summary>The amount for the first video, the second and so on.</summary>
    public List<int> Value { get; set; } = [];
}
