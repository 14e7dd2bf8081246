/*
 * Gathers the income of gravitons and of cyclic producers into one result. The public Evaluate
 * limits the time, leaves each graviton to GravitonIncome, and passes each producer's cycle to the
 * private Evaluate.
 */
namespace Quenvell.Game;

/// <summary>Calculates what everything that works without the player yields over a time. Callers decide whether this is paid or only shown.</summary>
public sealed class AutomationManager(
    GravitonManager gravitons, GravitonIncome gravitonIncome, UpgradesManager upgrades, Func<IEnumerable<IProducers>> producers)
{
    private static AutomationProducerEvaluationReturnData Evaluate(ProductionCycle cycle, double seconds)
    {
        // Only whole cycles count: 125 seconds with cycles of 60 give 2. Negative time gives none.
        var cycles = Math.Floor(Math.Max(0, seconds) / cycle.Seconds);
        return new AutomationProducerEvaluationReturnData(cycle, Times(cycle.Yield), Times(cycle.Cost));

        // Works on a copy, since MultiplyDictionaryValues changes the dictionary it is given and
        // the cycle's own amounts must stay as they are.
        Dictionary<ResourceTypeEnum, int> Times(IReadOnlyDictionary<ResourceTypeEnum, int> resources) =>
            cycles == 0 ? [] : CollectionUtils.MultiplyDictionaryValues(new Dictionary<ResourceTypeEnum, int>(resources), cycles);
    }

    public AutomationIncomeEvaluationReturnData Evaluate(double duration, AutomationTypeEnum type, bool ignoreMaxEvaluatedTime)
    {
        var most = ignoreMaxEvaluatedTime ? float.MaxValue : upgrades.LongestAbsence;
        // Gravitons get the unclamped duration along with the limit, because GravitonIncome may
        // add boosted seconds before it applies that limit.
        var settings = new AutomationEvaluationSettings { EvaluationDuration = (float)duration, MaxEvaluatedDuration = most, AutomationType = type };
        var income = new AutomationIncomeEvaluationReturnData { TotalEvaluatedTime = Math.Clamp(duration, 0, most), MaximumEvaluatedTime = most };
        foreach (var graviton in gravitons.GravitonDataList) income.EvaluatedGravitons[graviton.UID] = gravitonIncome.Evaluate(graviton, settings);
        foreach (var feature in producers())
        {
            // A feature without working producers still gets an entry, an empty one.
            var evaluated = income.EvaluatedProducers[feature] = [];
            foreach (var cycle in feature.GetCycles()) evaluated[cycle.UID] = Evaluate(cycle, income.TotalEvaluatedTime);
        }

        return income;
    }
}
