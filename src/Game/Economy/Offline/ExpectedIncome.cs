namespace Quenvell.Game;

/// <summary>Estimates the income per second. An estimate is kept for a minute, since it hardly changes and takes long to calculate late in the game.</summary>
public sealed class ExpectedIncome(OfflineMediator income, Func<IEnumerable<IProducers>> producers, TimeManager timers, GameTime time)
{
    private const double SecondsBetweenEstimates = 60;

    private readonly Estimate _here = new(), _away = new();
    private (CompletedActionTypeEnum Timer, ProductionCycle Cycle)[] _cycles = [];

    /// <summary>The tick of the last estimate. The other estimate is renewed in a later tick, since both together would take too long.</summary>
    private long _estimatedIn;

    /// <param name="isAway">Whether the player is away. Then gravitons bring less.</param>
    public double Of(ResourceTypeEnum resource, bool isAway = false) => FindAll(isAway).GetValueOrDefault(resource);

    /// <inheritdoc cref="Of"/>
    public IReadOnlyDictionary<ResourceTypeEnum, double> FindAll(bool isAway)
    {
        var estimate = isAway ? _away : _here;
        if (time.Elapsed >= estimate.Until && (estimate.Until == 0 || time.Tick != _estimatedIn))
        {
            _estimatedIn = time.Tick;
            estimate.Until = time.Elapsed + SecondsBetweenEstimates;
            estimate.Rates = isAway ? income.EvaluateOfflineNetGlobal() : income.EvaluateOnlineNetGlobal();
            _cycles = [.. producers().SelectMany(static feature => feature.GetCycles().Select(cycle => (feature.CycleTimer, cycle)))];
        }

        return estimate.Rates;
    }

    /// <summary>
    /// Seconds until this much of the resource has come in by itself, or infinity if it never does. The finished part of running cycles counts, so that the
    /// time runs down evenly. But cycles pay only at their end, so the result is never shorter than the time until the next payment.
    /// </summary>
    public double SecondsTo(ResourceTypeEnum resource, double missing, bool isAway = false)
    {
        if (Of(resource, isAway) is not (> 0 and var rate)) return double.PositiveInfinity;
        var steady = rate;
        var wanted = missing;
        var nextPay = double.PositiveInfinity;
        foreach (var (timer, cycle) in _cycles)
        {
            if (cycle.Yield.GetValueOrDefault(resource) is not (> 0 and var amount)) continue;
            if (timers.RequestCurrentDurationRatio(cycle.UID, timer) is not (>= 0 and var part)) continue;
            var done = Math.Min(1, part);
            missing -= amount * done;
            steady -= (double)amount / cycle.Seconds;
            nextPay = Math.Min(nextPay, cycle.Seconds * (1 - done));
        }

        if (steady > 0) nextPay = Math.Min(nextPay, wanted / steady);
        return Math.Max(missing / rate, double.IsFinite(nextPay) ? nextPay : 0);
    }

    private sealed class Estimate
    {
        public Dictionary<ResourceTypeEnum, double> Rates { get; set; } = [];

        public double Until { get; set; }
    }
}
