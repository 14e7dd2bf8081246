namespace Quenvell.Game;

/// <summary>
/// Calculates the income per second from a whole day of work, however long an absence may count. Producers that lack supplies make less, so a rate is the
/// average for the next hour, or for the longest absence that counts. Nothing is changed.
/// </summary>
public sealed class OfflineRates(
    AutomationMediator automation, ResourcesMediator wallet, GenericFieldsManager fields, SeenGravitons seen, UpgradesManager upgrades,
    Func<IEnumerable<IProducers>> producers, TimeManager timers)
{
    private const double Day = 86_400;

    /// <param name="type">Whether the player is there or away.</param>
    /// <param name="isNet">Whether to subtract what the work uses up.</param>
    public OfflineDataContainer Evaluate(AutomationTypeEnum type, bool isNet)
    {
        var isOnline = type == AutomationTypeEnum.Online;
        var income = automation.EvaluateAutomationIncome(Day, type, ignoreMaxEvaluatedTime: true);
        var rates = new OfflineDataContainer();
        foreach (var feature in income.EvaluatedProducers.Keys) rates.ProducerOfflineResources[feature] = [];
        (IAutomationEvaluationReturnData Work, Dictionary<ResourceTypeEnum, double> Sum)[] all =
        [
            .. income.EvaluatedGravitons.Values.Where(static graviton => graviton.OfflineReference is { HasConveyorBelt: true })
                .Select(graviton => (isOnline ? WithoutFreeSupplies(graviton) : graviton, rates.GravitonOfflineStorageResources)),
            .. income.EvaluatedProducers.SelectMany(feature =>
                feature.Value.Values.Select(producer => (producer, rates.ProducerOfflineResources[feature.Key]))),
        ];
        var walletsInDay = Day / (isOnline ? TimeUtils.SecondsInHour : upgrades.Night);
        var running = isOnline ? [] : FindRunning();
        var gains = new Dictionary<ResourceTypeEnum, double>();
        // After an absence the sources are paid one after another, so none of them can use what a later one makes.
        foreach (var turn in isOnline ? [all] : all.GroupBy(static one => one.Sum).Select(static turn => turn.ToArray()))
        {
            var shares = Supplies.Share(
                [.. turn.Select(static one => one.Work)],
                resource => (wallet.ReturnResourceValue(resource) + running.GetValueOrDefault(resource)) * walletsInDay + gains.GetValueOrDefault(resource));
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

    /// <summary>What running cycles will bring. During an absence it is paid before everything else, so all sources can use it.</summary>
    private Dictionary<ResourceTypeEnum, double> FindRunning()
    {
        var yields = new Dictionary<ResourceTypeEnum, double>();
        foreach (var feature in producers())
        {
            foreach (var cycle in feature.GetCycles()) if (timers.HasTimer(cycle.UID, feature.CycleTimer)) Add(yields, cycle.Yield, 1);
        }

        return yields;
    }

    private static void Add(Dictionary<ResourceTypeEnum, double> sum, IReadOnlyDictionary<ResourceTypeEnum, int> amounts, double factor)
    {
        foreach (var (resource, amount) in amounts) CollectionUtils.AddValueToResources(sum, resource, amount * factor);
    }

    /// <summary>Out of sight a gluon field without a stock gives its last product again and again, which needs no supplies.</summary>
    private AutomationGravitonEvaluationReturnData WithoutFreeSupplies(AutomationGravitonEvaluationReturnData income)
    {
        var graviton = income.OfflineReference!;
        if (fields.GetMagneticFieldDataByGUID(graviton.ParentUID) is { StorageCount: 0 } && !seen.IsNear(graviton)) income.RequiredResources = [];
        return income;
    }
}
