using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Game;

/// <summary>Calculates the income per second from a whole day of work, however long an absence may count. Nothing is changed.</summary>
public sealed class OfflineRates(AutomationMediator automation)
{
    private const double Day = 86_400;

    /// <param name="type">Whether the player is there or away.</param>
    /// <param name="isNet">Whether to subtract what the work uses up.</param>
    public OfflineDataContainer Evaluate(AutomationTypeEnum type, bool isNet)
    {
        var income = automation.EvaluateAutomationIncome(Day, type, ignoreMaxEvaluatedTime: true);
        var delivering = income.EvaluatedGravitons.Values.Where(static graviton => graviton.OfflineReference is { HasConveyorBelt: true });
        var rates = new OfflineDataContainer { GravitonOfflineStorageResources = PerSecond(LimitToSupplies(Sum(delivering, isNet))) };
        foreach (var (feature, producers) in income.EvaluatedProducers) rates.ProducerOfflineResources[feature] = PerSecond(Sum(producers.Values, isNet));
        return rates;
    }

    /// <summary>Gluon fields that get too little make less.</summary>
    internal static Dictionary<ResourceTypeEnum, double> LimitToSupplies(Dictionary<ResourceTypeEnum, double> income)
    {
        if (income.GetValueOrDefault(Quark) is < 0 and var quarks && income.ContainsKey(Nucleon)) income[Nucleon] += quarks;
        if (!income.TryGetValue(Nucleon, out var nucleons) || !income.TryGetValue(Electron, out var electrons) || !income.ContainsKey(Hydrogen)) return income;
        if (Math.Min(nucleons, electrons) is not (< 1 and var scarce)) return income;
        CollectionUtils.AddValueToResources(income, Hydrogen, Math.Truncate(3 * scarce * 0.25));
        CollectionUtils.AddValueToResources(income, Helium, Math.Truncate(scarce * 0.25));
        return income;
    }

    /// <summary>A day of many strong producers doesn't fit into an integer.</summary>
    private static Dictionary<ResourceTypeEnum, double> Sum(IEnumerable<IAutomationEvaluationReturnData> producers, bool isNet)
    {
        var sum = new Dictionary<ResourceTypeEnum, double>();
        foreach (var producer in producers)
        {
            foreach (var (resource, amount) in producer.ProductionResources) CollectionUtils.AddValueToResources(sum, resource, amount);
            if (!isNet) continue;
            foreach (var (resource, amount) in producer.RequiredResources) CollectionUtils.AddValueToResources(sum, resource, -(double)amount);
        }

        return sum;
    }

    private static Dictionary<ResourceTypeEnum, double> PerSecond(Dictionary<ResourceTypeEnum, double> ofDay) => CollectionUtils.MultiplyDictionaryValues(ofDay, 1 / Day);
}
