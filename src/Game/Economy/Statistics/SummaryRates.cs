namespace Quenvell.Game;

/// <summary>The income per second of a resource, while the player is there and while they are away.</summary>
internal readonly record struct SummaryRate(ResourceTypeEnum Resource, (double Net, double Gross) Online, (double Net, double Gross) Offline);

/// <summary>The present income, grouped by resources.</summary>
internal sealed class SummaryRates(OfflineMediator income)
{
    private readonly OfflineDataContainer _onlineNet = income.EvaluateOnlineNet();
    private readonly OfflineDataContainer _onlineGross = income.EvaluateOnlineGross();
    private readonly OfflineDataContainer _offlineNet = income.EvaluateOfflineNet();
    private readonly OfflineDataContainer _offlineGross = income.EvaluateOfflineGross();

    /// <summary>Features with producers that work in cycles, even if these bring nothing yet.</summary>
    public IEnumerable<IProducers> Producers => _onlineNet.ProducerOfflineResources.Keys;

    /// <summary>Whether income has several sources, or gravitons use up some of it. Then no single source tells what is left.</summary>
    public bool NeedsSum => Producers.Any(feature => Brought(_onlineNet, feature).Count > 0)
        || _onlineNet.GravitonOfflineStorageResources.Any(rate =>
            rate.Value != _onlineGross.GravitonOfflineStorageResources.GetValueOrDefault(rate.Key));

    /// <summary>The net income of each resource from all sources together, the largest first.</summary>
    public IReadOnlyList<SummaryRate> OfAll()
    {
        var (online, offline) = (_onlineNet.Sum(), _offlineNet.Sum());
        return
        [
            .. from resource in online.Keys.Union(offline.Keys)
            let rate = (Online: online.GetValueOrDefault(resource), Offline: offline.GetValueOrDefault(resource))
            where rate != (0, 0)
            orderby rate.Online descending
            select new SummaryRate(resource, (rate.Online, rate.Online), (rate.Offline, rate.Offline)),
        ];
    }

    /// <summary>What gravitons bring and use of these resources. Resources that they neither bring nor use are left out.</summary>
    public IReadOnlyList<SummaryRate> OfGravitons(params ResourceTypeEnum[] resources) =>
    [
        .. resources.Select(resource => Find(resource, static rates => rates.GravitonOfflineStorageResources))
            .Where(static rate => (rate.Online, rate.Offline) != default),
    ];

    /// <summary>The income from all producers of a feature.</summary>
    public IReadOnlyList<SummaryRate> Of(IProducers feature)
    {
        return [.. Brought(_onlineNet, feature).Keys.Select(resource => Find(resource, rates => Brought(rates, feature)))];
    }

    private static Dictionary<ResourceTypeEnum, double> Brought(OfflineDataContainer rates, IProducers feature) =>
        rates.ProducerOfflineResources.GetValueOrDefault(feature) ?? [];

    private SummaryRate Find(ResourceTypeEnum resource, Func<OfflineDataContainer, Dictionary<ResourceTypeEnum, double>> producers)
    {
        return new SummaryRate(resource, (Rate(_onlineNet), Rate(_onlineGross)), (Rate(_offlineNet), Rate(_offlineGross)));

        double Rate(OfflineDataContainer rates) => producers(rates).GetValueOrDefault(resource);
    }
}
