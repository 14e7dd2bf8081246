namespace Quenvell.Game;

/// <summary>
/// Makes up for the cycles that planets, regions and civilizations would have begun during the player's absence, as far as the wallet pays for them. Then the
/// producers go on where they would be now. The cycle that ran when the player left is paid when its timer ends.
/// </summary>
public sealed class ProducerAbsence(
    Func<IEnumerable<IProducers>> producers, ResourcesMediator wallet, GlobalBoosters boosters, TimeManager timers, SignalBus signalBus)
{
    /// <summary>Pays one feature after another. Each can use what the earlier ones have left in the wallet.</summary>
    /// <param name="away">Length of the absence in seconds.</param>
    /// <param name="most">The most seconds that count.</param>
    /// <returns>What the player gained from each feature's producers and spent on them, including the cycle that ran when they left.</returns>
    public OrderedDictionary<IProducers, Dictionary<ResourceTypeEnum, int>> Pay(double away, double most)
    {
        var paid = new OrderedDictionary<IProducers, Dictionary<ResourceTypeEnum, int>>();
        foreach (var feature in producers()) paid[feature] = Pay(feature, away, most);
        return paid;
    }

    private Dictionary<ResourceTypeEnum, int> Pay(IProducers feature, double away, double most)
    {
        var (paid, ended) = (new Dictionary<ResourceTypeEnum, int>(), new Dictionary<ResourceTypeEnum, int>());
        var left = timers.GetDateTimeNowInSeconds - away;
        // All producers share these balances, so that nothing is spent twice.
        var balances = new Dictionary<ResourceTypeEnum, double>(wallet.GetPlayerResources());
        foreach (var cycle in feature.GetCycles().ToList())
        {
            if (timers.HasTimer(cycle.UID, feature.CycleTimer)) continue;
            var restOfLatest = FindRestOfLatest(feature, cycle, away);
            var rest = Math.Max(0, restOfLatest ?? 0);
            if (restOfLatest >= 0) Add(ended, boosters.Boost(cycle.Yield, boosters.FactorAt(left + rest)));
            var span = Math.Min(away, most) - rest;
            if (span < 0 || CatchUp(feature, cycle, span, balances) is not (> 0 and var cycles)) continue;
            Add(paid, boosters.Boost(Times(cycle.Yield, cycles), boosters.MeanFactor(left + rest, span)));
            Add(paid, Times(cycle.Cost, -cycles));
        }

        signalBus.Fire(ResourcesSignal.AddExactly(paid));
        return CollectionUtils.AddDictionaryByKeys(paid, ended);
    }

    /// <summary>
    /// Returns how many seconds of the absence the latest cycle still ran. Less than 0 if the producer was already idle, null if no cycle has ever begun.
    /// </summary>
    private double? FindRestOfLatest(IProducers feature, ProductionCycle cycle, double away) =>
        timers.GetTimeDataByGUIDAndCompletedActionType(cycle.UID, feature.PreviousCycleTimer) is { } latest
            ? away - (timers.GetDateTimeNowInSeconds - (latest.TimestampStart + cycle.Seconds))
            : null;

    /// <summary>Lets the producer go on where it would be now, and subtracts the costs of its finished cycles from the balances.</summary>
    /// <returns>The number of cycles that were finished in this time.</returns>
    private int CatchUp(IProducers feature, ProductionCycle cycle, double seconds, Dictionary<ResourceTypeEnum, double> balances)
    {
        var possible = int.CreateSaturating(Math.Floor(seconds / cycle.Seconds));
        var begun = Math.Max(1, possible);
        var affordable = Affordable(begun, cycle.Cost, balances);
        var done = Math.Min(affordable, possible);
        foreach (var (resource, amount) in cycle.Cost) CollectionUtils.AddValueToResources(balances, resource, -(double)amount * done);

        // A producer that can't pay is idle until the wallet has enough. This time must not count in the next absence.
        if (affordable < begun) feature.ForgetCycle(cycle.UID, signalBus);
        else feature.BeginCycle(cycle.UID, cycle.Seconds, signalBus, since: timers.GetDateTimeNowInSeconds - (seconds - done * cycle.Seconds));
        return done;
    }

    private static int Affordable(int cycles, IReadOnlyDictionary<ResourceTypeEnum, int> cost, Dictionary<ResourceTypeEnum, double> balances)
    {
        foreach (var (resource, amount) in cost)
        {
            if (amount > 0) cycles = Math.Min(cycles, int.CreateSaturating(Math.Floor(balances.GetValueOrDefault(resource) / amount)));
        }

        return cycles;
    }

    private static Dictionary<ResourceTypeEnum, int> Times(IReadOnlyDictionary<ResourceTypeEnum, int> resources, int times) =>
        CollectionUtils.MultiplyDictionaryValues(new Dictionary<ResourceTypeEnum, int>(resources), times);

    private static void Add(Dictionary<ResourceTypeEnum, int> sum, Dictionary<ResourceTypeEnum, int> amounts) =>
        CollectionUtils.ConcatDictionariesWithNonUniqueKeys(sum, [amounts]);
}
