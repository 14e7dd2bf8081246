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

    /// <summary>Factor for all amounts, by the player's level.</summary>
    public Curve FactorByLevel { get; set; } = [new CurvePoint(0, 1)];
}
