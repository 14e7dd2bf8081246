namespace Quenvell.Game;

/// <summary>What comes in of a resource each second while the player is there, and while he is away.</summary>
internal readonly record struct SummaryRate(ResourceTypeEnum Resource, (double Net, double Gross) Online, (double Net, double Gross) Offline);

/// <summary>The income of one moment, put together by resources.</summary>
internal sealed class SummaryRates(OfflineMediator income)
{
    private readonly OfflineDataContainer _onlineNet = income.EvaluateOnlineNet();
    private readonly OfflineDataContainer _onlineGross = income.EvaluateOnlineGross();
    private readonly OfflineDataContainer _offlineNet = income.EvaluateOfflineNet();
    private readonly OfflineDataContainer _offlineGross = income.EvaluateOfflineGross();

    /// <summary>Who works in cycles, also those who bring nothing yet.</summary>
    public IEnumerable<IProducers> Producers => _onlineNet.ProducerOfflineResources.Keys;

    /// <summary>Of these resources, also when there is none.</summary>
    public IReadOnlyList<SummaryRate> OfGravitons(params ResourceTypeEnum[] resources) =>
        [.. resources.Select(resource => Find(resource, static rates => rates.GravitonOfflineStorageResources))];

    /// <summary>Of all that a feature's producers bring.</summary>
    public IReadOnlyList<SummaryRate> Of(IProducers feature)
    {
        return [.. Brought(_onlineNet).Keys.Select(resource => Find(resource, Brought))];

        Dictionary<ResourceTypeEnum, double> Brought(OfflineDataContainer rates) => rates.ProducerOfflineResources.GetValueOrDefault(feature) ?? [];
    }

    private SummaryRate Find(ResourceTypeEnum resource, Func<OfflineDataContainer, Dictionary<ResourceTypeEnum, double>> producers)
    {
        return new SummaryRate(resource, (Rate(_onlineNet), Rate(_onlineGross)), (Rate(_offlineNet), Rate(_offlineGross)));

        double Rate(OfflineDataContainer rates) => producers(rates).GetValueOrDefault(resource);
    }
}
