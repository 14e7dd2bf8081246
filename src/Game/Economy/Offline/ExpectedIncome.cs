namespace Quenvell.Game;

/// <summary>Estimates the income per second. An estimate is kept for a minute, since it hardly changes and takes long to calculate late in the game.</summary>
public sealed class ExpectedIncome(
    OfflineMediator income, Func<IEnumerable<IProducers>> producers, ProductionManager factory, TimeManager timers, GameTime time)
{
    private const double SecondsBetweenEstimates = 60;
    private const int MostPayments = 100;

    private readonly Estimate _here = new(), _away = new();
    private readonly List<(double Due, double Period, int Amount)> _payments = [];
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
    /// Seconds until this much of the resource has come in by itself, or infinity if it never does. Running cycles and jobs of the factory pay only at their
    /// end, so the next payments are counted one by one. What comes later is an average.
    /// </summary>
    public double SecondsTo(ResourceTypeEnum resource, double missing, bool isAway = false)
    {
        if (missing <= 0) return 0;
        var rate = Math.Max(0, Of(resource, isAway));
        var steady = rate;
        _payments.Clear();
        for (var i = 0; i < factory.ProductionDataList.Count; i++)
        {
            var job = factory.ProductionDataList[i];
            if (job.Product == resource)
                _payments.Add((timers.SecondsLeft(job.ProductionGUID, ProductionManager.Timer), double.PositiveInfinity, (int)job.MultiplierValue));
        }

        if (rate > 0) steady -= AddCycles(resource);
        var now = 0d;
        for (var count = 0; count < MostPayments && _payments.Count > 0; count++)
        {
            var next = FindNextPayment();
            var (due, period, amount) = _payments[next];
            var meanwhile = steady * (due - now);
            if (meanwhile >= missing) return now + missing / steady;
            missing -= meanwhile + amount;
            now = due;
            if (missing <= 0) return now;
            if (double.IsFinite(period)) _payments[next] = (due + period, period, amount);
            else _payments.RemoveAt(next);
        }

        foreach (var (due, period, amount) in _payments)
            if (double.IsFinite(period)) missing -= amount * (1 - (due - now) / period); // Otherwise the time would jump with each payment.
        return missing <= 0 ? now : now + missing / rate;
    }

    /// <summary>Adds the payments of running cycles. Returns how much they pay per second.</summary>
    private double AddCycles(ResourceTypeEnum resource)
    {
        var sum = 0d;
        foreach (var (timer, cycle) in _cycles)
        {
            if (cycle.Yield.GetValueOrDefault(resource) is not (> 0 and var amount)) continue;
            if (timers.RequestCurrentDurationRatio(cycle.UID, timer) is not (>= 0 and var part)) continue;
            _payments.Add((cycle.Seconds * (1 - Math.Min(1, part)), cycle.Seconds, amount));
            sum += (double)amount / cycle.Seconds;
        }

        return sum;
    }

    private int FindNextPayment()
    {
        var next = 0;
        for (var index = 1; index < _payments.Count; index++) if (_payments[index].Due < _payments[next].Due) next = index;
        return next;
    }

    private sealed class Estimate
    {
        public Dictionary<ResourceTypeEnum, double> Rates { get; set; } = [];

        public double Until { get; set; }
    }
}
