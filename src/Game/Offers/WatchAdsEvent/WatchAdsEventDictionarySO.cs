namespace Quenvell.Data;

/// <summary>The events that pay for watching videos, by what they are about.</summary>
public sealed class WatchAdsEventDictionarySO
{
    public Dictionary<ResourceTypeEnum, WatchAdsEventSO> WatchAdsEventDictionary { get; set; } = [];
}

/// <summary>What the event pays for watching videos.</summary>
public sealed class WatchAdsEventSO : IConfigurationAsset
{
    /// <summary>The resource.</summary>
    public ResourceTypeEnum ResourceTypes { get; set; }

    /// <summary>How much for the first video, the second and so on.</summary>
    public List<int> Value { get; set; } = [];
}
