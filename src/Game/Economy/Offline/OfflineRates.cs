namespace Quenvell.Game;

/// <summary>
/// Reckons what comes in each second from a whole day of work, however long an absence may count. Who lacks what he works on makes less,
/// so a rate is what the wallet will see in the next hour. It changes nothing.
/// </summary>
public sealed class OfflineRates(AutomationMediator automation, ResourcesMediator resources, GenericFieldsManager fields, SeenGravitons seen)
{
    private const double Day = 86_400;

    /// <summary>So often the wallet could be emptied in a day if it has to last for an hour.</summary>
    private const double WalletsInDay = Day / TimeUtils.SecondsInHour;

    /// <param name="type">Whether the player is there or away.</param>
    /// <param name="isNet">Take off what the work uses up.</param>
    public OfflineDataContainer Evaluate(AutomationTypeEnum type, bool isNet)
    {
        var income = automation.EvaluateAutomationIncome(Day, type, ignoreMaxEvaluatedTime: true);
        var rates = new OfflineDataContainer();
        foreach (var feature in income.EvaluatedProducers.Keys) rates.ProducerOfflineResources[feature] = [];
        (IAutomationEvaluationReturnData Work, Dictionary<ResourceTypeEnum, double> Sum)[] all =
        [
            .. income.EvaluatedGravitons.Values.Where(static graviton => graviton.OfflineReference is { ConnectedConveyorUID.Length: > 0 })
                .Select(graviton => (type == AutomationTypeEnum.Online ? WithoutFreeSupplies(graviton) : graviton, rates.GravitonOfflineStorageResources)),
            .. income.EvaluatedProducers.SelectMany(feature =>
                feature.Value.Values.Select(producer => (producer, rates.ProducerOfflineResources[feature.Key]))),
        ];
        var shares = Supplies.Share([.. all.Select(static one => one.Work)], resource => resources.ReturnResourceValue(resource) * WalletsInDay);
        foreach (var ((work, sum), share) in all.Zip(shares))
        {
            foreach (var (resource, amount) in work.ProductionResources) CollectionUtils.AddValueToResources(sum, resource, amount * share / Day);
            if (!isNet) continue;
            foreach (var (resource, amount) in work.RequiredResources) CollectionUtils.AddValueToResources(sum, resource, -amount * share / Day);
        }

        return rates;
    }

    /// <summary>Out of sight a gluon field without a stock has what it made last, again and again.</summary>
    private AutomationGravitonEvaluationReturnData WithoutFreeSupplies(AutomationGravitonEvaluationReturnData income)
    {
        var graviton = income.OfflineReference!;
        if (fields.GetMagneticFieldDataByGUID(graviton.ParentUID) is { StorageCount: 0 } && !seen.IsNear(graviton)) income.RequiredResources = [];
        return income;
    }
}
