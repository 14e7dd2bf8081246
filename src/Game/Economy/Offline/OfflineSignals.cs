namespace Quenvell.Game;

/// <summary>The player is back after a pause.</summary>
public sealed class AFKSignal;

/// <summary>Something that took its time is done. Who was away hears of it when he comes back, and can go there.</summary>
public sealed record ReadySignal(Promise Kept);

/// <summary>Pays the offline income once more.</summary>
public sealed class ClaimOfflineResourcesSignal
{
    public Dictionary<ResourceTypeEnum, int> OfflineResources = [];
}

/// <summary>Shows what came in while the player was away.</summary>
public sealed class OpenOfflineRewardsWindowSignal : WindowSignal
{
    public int GravityFieldOfflineTachyonResources;

    public Dictionary<ResourceTypeEnum, int> GravitonOfflineResources = [];

    public Dictionary<ResourceTypeEnum, int> GravitonOfflineStorageResources = [];

    /// <summary>Until they are emptied, gravitons without a string rest.</summary>
    public bool AreStoragesFull;

    /// <summary>For want of these some gravitons stood still for a part of the time.</summary>
    public ResourceTypeEnum[] GravitonMissingResources = [];

    public OrderedDictionary<IProducers, Dictionary<ResourceTypeEnum, int>> ProducerOfflineResources = [];

    /// <summary>What was done meanwhile.</summary>
    public IReadOnlyList<Promise> Ready = [];

    /// <summary>What a video has paid once more. The player has claimed all the rest with it.</summary>
    public Dictionary<ResourceTypeEnum, int> Doubled = [];

    /// <summary>Seconds that counted.</summary>
    public int Time;

    /// <summary>Seconds that have passed.</summary>
    public int TimeAway;

    /// <summary>As many can count.</summary>
    public int MaximumTime;

    internal bool IsClaimed => Doubled.Count > 0;

    /// <summary>What a video would pay once more: all that the player reads as gained of whatever gravitons have brought.</summary>
    internal Dictionary<ResourceTypeEnum, int> Doubling => Gains.Where(gain => GravitonOfflineResources.GetValueOrDefault(gain.Key) > 0).ToDictionary();

    /// <summary>What the wallet holds more than before, all in all.</summary>
    internal Dictionary<ResourceTypeEnum, int> Gains => Changes.Where(static change => change.Value > 0).ToDictionary();

    /// <summary>What it holds more than before, or less.</summary>
    internal Dictionary<ResourceTypeEnum, int> Changes => Paid.SelectMany(static source => source)
        .GroupBy(static made => made.Key, static made => (long)made.Value)
        .ToDictionary(static made => made.Key, static made => int.CreateSaturating(made.Sum()));

    /// <summary>What came into the wallet and left it, by who did that.</summary>
    internal IEnumerable<Dictionary<ResourceTypeEnum, int>> Paid => [GravitonOfflineResources, Doubled, .. ProducerOfflineResources.Values];

    internal IEnumerable<Dictionary<ResourceTypeEnum, int>> Sources => [GravitonOfflineStorageResources, .. Paid];
}
