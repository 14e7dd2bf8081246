namespace Quenvell.Data;

/// <summary>What the event pays for watching videos.</summary>
public sealed class WatchAdsEventSO : IConfigurationAsset
{
    /// <summary>The resource.</summary>
    public ResourceTypeEnum ResourceTypes { get; set; }

    /// <summary>How much for the first video, the second and so on.</summary>
    public List<int> Value { get; set; } = [];
}
