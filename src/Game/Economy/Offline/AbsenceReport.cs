namespace Quenvell.Game;

/// <summary>What an absence has brought. The player can come back to the report as long as anything in it waits for them.</summary>
public sealed class AbsenceReport
{
    /// <summary>The name of gravitons in <see cref="AbsenceData.Made"/>.</summary>
    public const string Gravitons = "Graviton";

    public AbsenceReport(AbsenceData data)
    {
        Data = data;
        Ready = [.. data.Work.Select(static work => new Promise(work.Kind, work.Name, work.Gain)
        {
            Resource = work.Resource, Amount = work.Amount, Building = work.Building,
        })];
    }

    /// <summary>The part of the report that is saved.</summary>
    public AbsenceData Data { get; }

    /// <summary>What was completed during the absence. Only the work of machines is saved.</summary>
    public IReadOnlyList<Promise> Ready
    {
        get;
        set
        {
            field = value;
            Data.Work =
            [
                .. value.Where(static ready => ready.Kind is PromiseKindEnum.Product or PromiseKindEnum.Recipe).Select(static ready => new FinishedWorkData
                {
                    Kind = ready.Kind, Name = ready.Name, Gain = ready.Gain, Resource = ready.Resource, Amount = ready.Amount, Building = ready.Building,
                }),
            ];
        }
    }

    public int GravityFieldOfflineTachyonResources { get; init; }

    public Dictionary<ResourceTypeEnum, int> GravitonOfflineStorageResources { get; init; } = [];

    /// <summary>Whether the storages of gravitons without a cosmic string are full. These gravitons rest until the player empties the storages.</summary>
    public bool AreStoragesFull { get; init; }

    /// <summary>Resources that ran out, so that some gravitons stood still for a part of the time.</summary>
    public ResourceTypeEnum[] GravitonMissingResources { get; init; } = [];

    public Dictionary<ResourceTypeEnum, int> GravitonOfflineResources => Data.Made.GetValueOrDefault(Gravitons) ?? [];

    /// <summary>By how much balances have grown in total.</summary>
    public Dictionary<ResourceTypeEnum, int> Gains => Balances.Where(static balance => balance.Gain > 0)
        .ToDictionary(static balance => balance.Resource, static balance => int.CreateSaturating(balance.Gain));

    /// <summary>What gravitons have brought and others haven't used up.</summary>
    public Dictionary<ResourceTypeEnum, int> GravitonGains =>
        Gains.Select(gain => (gain.Key, Value: Math.Min(gain.Value, GravitonOfflineResources.GetValueOrDefault(gain.Key))))
            .Where(static gain => gain.Value > 0).ToDictionary();

    /// <summary>Finished products of machines. They are already in the wallet.</summary>
    public IEnumerable<Promise> Products => Ready.Where(static ready => ready.Kind == PromiseKindEnum.Product);

    /// <summary>Changes of the wallet by each source.</summary>
    public IEnumerable<Dictionary<ResourceTypeEnum, int>> Paid =>
        [.. Data.Made.Values, Data.Doubled, .. Products.Select(static made => new Dictionary<ResourceTypeEnum, int> { [made.Resource] = made.Amount })];

    /// <summary>How much of each resource was made and used in total.</summary>
    internal IEnumerable<AbsenceBalance> Balances =>
        from paid in Paid.SelectMany(static source => source)
        where paid.Value != 0
        group (long)paid.Value by paid.Key into amounts
        select new AbsenceBalance(amounts.Key, amounts.Where(long.IsPositive).Sum(), -amounts.Where(long.IsNegative).Sum());

    /// <summary>Uses the offer to double the gains, and returns what has to be paid.</summary>
    public Dictionary<ResourceTypeEnum, int> Double()
    {
        var paid = Data.Doubling;
        (Data.Doubled, Data.Doubling) = (CollectionUtils.AddDictionaryByKeys(Data.Doubled, paid), []);
        return paid;
    }
}
