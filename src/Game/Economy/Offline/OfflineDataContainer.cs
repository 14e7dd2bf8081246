namespace Quenvell.Data;

/// <summary>The income per second, by its sources.</summary>
public sealed class OfflineDataContainer
{
    /// <summary>Income from gravitons with a cosmic string.</summary>
    public Dictionary<ResourceTypeEnum, double> GravitonOfflineStorageResources { get; init; } = [];

    public OrderedDictionary<IProducers, Dictionary<ResourceTypeEnum, double>> ProducerOfflineResources { get; init; } = [];

    public Dictionary<ResourceTypeEnum, double> Sum() =>
        CollectionUtils.ConcatDictionariesWithNonUniqueKeys([], [GravitonOfflineStorageResources, .. ProducerOfflineResources.Values]);
}
