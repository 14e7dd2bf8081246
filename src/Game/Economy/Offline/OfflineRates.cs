namespace Quenvell.Game;

/// <summary>
/// Reckons what comes in each second from a whole day of work, however long an absence may count. Who lacks what he works on makes less,
/// so a rate is what the wallet will see in the next hour, or in the longest absence that counts. It changes nothing.
/// </summary>
public sealed class OfflineRates(
    AutomationMediator automation, ResourcesMediator resources, GenericFieldsManager fields, SeenGravitons seen, UpgradesManager upgrades)
{
    private const double Day = 86_400;

    /// <param name="type">Whether the player is there or away.</param>
    /// <param name="isNet">Take off what the work uses up.</param>
    public OfflineDataContainer Evaluate(AutomationTypeEnum type, bool isNet)
    {
        var isOnline = type == AutomationTypeEnum.Online;
        var income = automation.EvaluateAutomationIncome(Day, type, ignoreMaxEvaluatedTime: true);
        var rates = new OfflineDataContainer();
        foreach (var feature in income.EvaluatedProducers.Keys) rates.ProducerOfflineResources[feature] = [];
        (IAutomationEvaluationReturnData Work, Dictionary<ResourceTypeEnum, double> Sum)[] all =
        [
            .. income.EvaluatedGravitons.Values.Where(static graviton => graviton.OfflineReference is { ConnectedConveyorUID.Length: > 0 })
                .Select(graviton => (isOnline ? WithoutFreeSupplies(graviton) : graviton, rates.GravitonOfflineStorageResources)),
            .. income.EvaluatedProducers.SelectMany(feature =>
                feature.Value.Values.Select(producer => (producer, rates.ProducerOfflineResources[feature.Key]))),
        ];
        var walletsInDay = Day / (isOnline ? TimeUtils.SecondsInHour : upgrades.LongestAbsence);
        var gains = new Dictionary<ResourceTypeEnum, double>();
        // An absence is paid to one after the other, so that none of them works on what a later one makes.
        foreach (var turn in isOnline ? [all] : all.GroupBy(static one => one.Sum).Select(static turn => turn.ToArray()))
        {
            var shares = Supplies.Share(
                [.. turn.Select(static one => one.Work)],
                resource => resources.ReturnResourceValue(resource) * walletsInDay + gains.GetValueOrDefault(resource));
            foreach (var ((work, sum), share) in turn.Zip(shares))
            {
                Add(gains, work.ProductionResources, share);
                Add(gains, work.RequiredResources, -share);
                Add(sum, work.ProductionResources, share / Day);
                if (isNet) Add(sum, work.RequiredResources, -share / Day);
            }
        }

        return rates;
    }

    private static void Add(Dictionary<ResourceTypeEnum, double> sum, Dictionary<ResourceTypeEnum, int> amounts, double factor)
    {
        foreach (var (resource, amount) in amounts) CollectionUtils.AddValueToResources(sum, resource, amount * factor);
    }

    /// <summary>Out of sight a gluon field without a stock has what it made last, again and again.</summary>
    private AutomationGravitonEvaluationReturnData WithoutFreeSupplies(AutomationGravitonEvaluationReturnData income)
    {
        var graviton = income.OfflineReference!;
        if (fields.GetMagneticFieldDataByGUID(graviton.ParentUID) is { StorageCount: 0 } && !seen.IsNear(graviton)) income.RequiredResources = [];
        return income;
    }
}
