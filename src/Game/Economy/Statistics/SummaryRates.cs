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

    /// <summary>What gravitons bring of these resources, even if it is nothing.</summary>
    public IReadOnlyList<SummaryRate> OfGravitons(params ResourceTypeEnum[] resources) =>
        [.. resources.Select(resource => Find(resource, static rates => rates.GravitonOfflineStorageResources))];

    /// <summary>The income from all producers of a feature.</summary>
    public IReadOnlyList<SummaryRate> Of(IProducers feature) =>
        [.. Brought(_onlineNet, feature).Keys.Select(resource => Find(resource, rates => Brought(rates, feature)))];

    private static Dictionary<ResourceTypeEnum, double> Brought(OfflineDataContainer rates, IProducers feature) =>
        rates.ProducerOfflineResources.GetValueOrDefault(feature) ?? [];

    private SummaryRate Find(ResourceTypeEnum resource, Func<OfflineDataContainer, Dictionary<ResourceTypeEnum, double>> producers)
    {
        return new SummaryRate(resource, (Rate(_onlineNet), Rate(_onlineGross)), (Rate(_offlineNet), Rate(_offlineGross)));

        double Rate(OfflineDataContainer rates) => producers(rates).GetValueOrDefault(resource);
    }
}
