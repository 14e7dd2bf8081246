namespace Quenvell.Game;

/// <summary>
/// Makes up for the cycles that planets, regions and civilizations would have begun in the player's absence, as far as the wallet
/// pays for them, and lets them go on where they would be now. The cycle that ran when he left has been paid when its timer ended.
/// </summary>
public sealed class ProducerAbsence(
    Func<IEnumerable<IProducers>> producers, ResourcesMediator resources, ResourceBooster booster, TimeManager timers, SignalBus signalBus)
{
    /// <summary>One feature after the other: each has what those before it have left in the wallet.</summary>
    /// <param name="away">Seconds of the absence.</param>
    /// <param name="most">As many count.</param>
    /// <returns>What the player got from each and gave it, with the cycle that ran when he left.</returns>
    public OrderedDictionary<IProducers, Dictionary<ResourceTypeEnum, int>> Pay(double away, double most) =>
        new(producers().Select(feature => KeyValuePair.Create(feature, Pay(feature, away, most))));

    private Dictionary<ResourceTypeEnum, int> Pay(IProducers feature, double away, double most)
    {
        var (paid, ended) = (new Dictionary<ResourceTypeEnum, int>(), new Dictionary<ResourceTypeEnum, int>());
        // What one has spent the next can't spend again.
        var balances = new Dictionary<ResourceTypeEnum, double>(resources.GetPlayerResources());
        foreach (var cycle in feature.GetCycles().ToList()) CatchUp(cycle);

        paid = Boosted(paid);
        signalBus.Fire(OfflineManager.Payment(paid));
        return CollectionUtils.AddDictionaryByKeys(paid, Boosted(ended));

        void CatchUp(ProductionCycle cycle)
        {
            if (timers.GetTimeDataByGUIDAndCompletedActionType(cycle.UID, feature.CycleTimer) is not null) return;
            var covered = 0d;
            if (timers.GetTimeDataByGUIDAndCompletedActionType(cycle.UID, feature.PreviousCycleTimer) is { } latest)
            {
                // Negative when it already stood idle before the player left.
                covered = away - (timers.GetDateTimeNowInSeconds - (latest.TimestampStart + cycle.Seconds));
                if (covered >= 0) Add(ended, cycle.Yield, 1);
            }

            var span = Math.Min(Math.Min(away, most) - covered, most);
            if (span < 0) return;
            var possible = int.CreateSaturating(Math.Floor(span / cycle.Seconds));
            var cycles = Affordable(Math.Max(1, possible), cycle.Cost, balances);
            var isIdle = cycles < Math.Max(1, possible);
            cycles = Math.Min(cycles, possible);
            foreach (var (resource, amount) in cycle.Cost) CollectionUtils.AddValueToResources(balances, resource, -(double)amount * cycles);
            if (cycles > 0)
            {
                Add(paid, cycle.Yield, cycles);
                Add(paid, cycle.Cost, -cycles);
            }

            // Who can't pay stands idle until the wallet can. The time until then must not count in the next absence.
            if (isIdle) feature.ForgetCycle(cycle.UID, signalBus);
            else feature.BeginCycle(cycle.UID, cycle.Seconds, signalBus, since: timers.GetDateTimeNowInSeconds - (span - cycles * cycle.Seconds));
        }
    }

    private static int Affordable(int cycles, IReadOnlyDictionary<ResourceTypeEnum, int> cost, Dictionary<ResourceTypeEnum, double> balances)
    {
        foreach (var (resource, amount) in cost)
        {
            if (amount > 0) cycles = Math.Min(cycles, int.CreateSaturating(Math.Floor(balances.GetValueOrDefault(resource) / amount)));
        }

        return cycles;
    }

    private static void Add(Dictionary<ResourceTypeEnum, int> sum, IReadOnlyDictionary<ResourceTypeEnum, int> resources, int times) =>
        CollectionUtils.ConcatDictionariesWithNonUniqueKeys(
            sum, [CollectionUtils.MultiplyDictionaryValues(new Dictionary<ResourceTypeEnum, int>(resources), times)]);

    private Dictionary<ResourceTypeEnum, int> Boosted(Dictionary<ResourceTypeEnum, int> amounts) =>
        amounts.ToDictionary(static pair => pair.Key, pair => int.CreateSaturating(booster.Boost(pair.Key, pair.Value)));
}
