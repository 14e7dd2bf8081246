namespace Quenvell.Game;

/// <summary>Raised when the player is back after a pause.</summary>
public sealed class AFKSignal;

/// <summary>Raised when something that took its time is done. A player who was away is told when they come back, and can go there.</summary>
public sealed record ReadySignal(Promise Kept);

/// <summary>Raised when the player leaves the report about their absence while something in it still waits for them.</summary>
public sealed record ReportLeftSignal(OpenOfflineRewardsWindowSignal Report);

/// <summary>Pays offline income a second time.</summary>
public sealed class ClaimOfflineResourcesSignal
{
    public Dictionary<ResourceTypeEnum, int> OfflineResources = [];
}

/// <summary>Shows what came in while the player was away.</summary>
public sealed class OpenOfflineRewardsWindowSignal() : WindowSignal(WindowTypeEnum.OfflineRewardsWindow)
{
    public int GravityFieldOfflineTachyonResources;

    public Dictionary<ResourceTypeEnum, int> GravitonOfflineResources = [];

    public Dictionary<ResourceTypeEnum, int> GravitonOfflineStorageResources = [];

    /// <summary>Whether the storages of gravitons without a cosmic string are full. These gravitons rest until the player empties the storages.</summary>
    public bool AreStoragesFull;

    /// <summary>Resources that ran out, so that some gravitons stood still for a part of the time.</summary>
    public ResourceTypeEnum[] GravitonMissingResources = [];

    public OrderedDictionary<IProducers, Dictionary<ResourceTypeEnum, int>> ProducerOfflineResources = [];

    /// <summary>What was completed during the absence.</summary>
    public IReadOnlyList<Promise> Ready = [];

    /// <summary>What a video has paid a second time.</summary>
    public Dictionary<ResourceTypeEnum, int> Doubled = [];

    /// <summary>Seconds of the absence that count.</summary>
    public int Time;

    /// <summary>Length of the absence in seconds.</summary>
    public int TimeAway;

    /// <summary>The most seconds that can count.</summary>
    public int MaximumTime;

    /// <summary>Name of the news that the player was promised before they left, or empty.</summary>
    internal string Promised = "";

    /// <summary>Whether the HUD shows the gains. A video can still double them.</summary>
    internal bool IsClaimed;

    internal bool CanDouble => Doubling.Count > 0;

    /// <summary>What a video would pay a second time: the gains of all resources that gravitons have brought, or the better offer of another report.</summary>
    internal Dictionary<ResourceTypeEnum, int> Doubling
    {
        get => field ??= Gains.Where(gain => GravitonOfflineResources.GetValueOrDefault(gain.Key) > 0).ToDictionary();
        set;
    }

    /// <summary>By how much balances have grown in total.</summary>
    internal Dictionary<ResourceTypeEnum, int> Gains => Balances.Where(static balance => balance.Gain > 0)
        .ToDictionary(static balance => balance.Resource, static balance => int.CreateSaturating(balance.Gain));

    /// <summary>How much of each resource was made and used in total.</summary>
    internal IEnumerable<AbsenceBalance> Balances =>
        from paid in Paid.SelectMany(static source => source)
        where paid.Value != 0
        group (long)paid.Value by paid.Key into amounts
        select new AbsenceBalance(amounts.Key, amounts.Where(long.IsPositive).Sum(), -amounts.Where(long.IsNegative).Sum());

    /// <summary>Finished products of machines. They are already in the wallet.</summary>
    internal IEnumerable<Promise> Products => Ready.Where(static ready => ready.Kind == PromiseKindEnum.Product);

    /// <summary>Changes of the wallet by each source.</summary>
    internal IEnumerable<Dictionary<ResourceTypeEnum, int>> Paid =>
    [
        GravitonOfflineResources, Doubled, .. ProducerOfflineResources.Values,
        .. Products.Select(static made => new Dictionary<ResourceTypeEnum, int> { [made.Resource] = made.Amount }),
    ];

    internal IEnumerable<Dictionary<ResourceTypeEnum, int>> Sources => [GravitonOfflineStorageResources, .. Paid];

    /// <summary>Takes over what another report offers to double, if that is more. The other offer ends in any case.</summary>
    internal void TakeOffer(OpenOfflineRewardsWindowSignal other)
    {
        if (other == this) return;
        if (CollectionUtils.Sum(other.Doubling) > CollectionUtils.Sum(Doubling)) Doubling = other.Doubling;
        other.Doubling = [];
    }

    /// <summary>Uses the offer to double the gains, and returns what has to be paid.</summary>
    internal Dictionary<ResourceTypeEnum, int> Double()
    {
        var paid = Doubling;
        (Doubled, Doubling) = (CollectionUtils.AddDictionaryByKeys(Doubled, paid), []);
        return paid;
    }
}
