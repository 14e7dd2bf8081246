namespace Quenvell.Data;

/// <summary>What comes into the wallet each second, by those who bring it.</summary>
public sealed class OfflineDataContainer
{
    /// <summary>Of gravitons with a cosmic string.</summary>
    public Dictionary<ResourceTypeEnum, double> GravitonOfflineStorageResources { get; init; } = [];

    public OrderedDictionary<IProducers, Dictionary<ResourceTypeEnum, double>> ProducerOfflineResources { get; init; } = [];

    /// <summary>Of all together.</summary>
    public Dictionary<ResourceTypeEnum, double> Sum() =>
        CollectionUtils.ConcatDictionariesWithNonUniqueKeys([], [GravitonOfflineStorageResources, .. ProducerOfflineResources.Values]);
}
