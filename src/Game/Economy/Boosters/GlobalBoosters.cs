namespace Quenvell.Game;

/// <summary>The boosters that multiply the player's income for a while. Their timers tell which one runs.</summary>
public sealed class GlobalBoosters(TimeManager timers, ResourcesMediator wallet, ResourcesDetailsSO catalogue, SignalBus signalBus)
{
    /// <summary>The factors of the boosters, by the UIDs of their timers.</summary>
    public static readonly IReadOnlyDictionary<string, int> Factors = new Dictionary<string, int>
    {
        [nameof(ResourceTypeEnum.Boost2)] = 2,
        [nameof(ResourceTypeEnum.Boost4)] = 4,
        [nameof(ResourceTypeEnum.Boost10)] = 10,
    };

    /// <summary>The strongest comes first.</summary>
    private static readonly string[] Names = [.. Factors.OrderByDescending(static booster => booster.Value).Select(static booster => booster.Key)];

    /// <summary>
    /// The name of the running booster, or null. A booster that ended while the game was closed counts as over, even before its timer is processed.
    /// </summary>
    public string? Running
    {
        get
        {
            foreach (var booster in Names)
                if (timers.RequestTimestampEnd(booster, CompletedActionTypeEnum.Boost) >= timers.GetDateTimeNowInSeconds) return booster;

            return null;
        }
    }

    public int Factor => Running is { } running ? Factors[running] : 1;

    /// <summary>The factor at a moment of the player's last absence, or now. The moment is in Unix seconds.</summary>
    public double FactorAt(double moment) =>
        timers.GetGlobalBoostTimeValue is var booster && moment >= booster.StartTimeBoost && moment <= booster.EndTimeBoost ? booster.BoostValue : 1;

    /// <summary>
    /// The average factor over this many seconds since a moment, which is in Unix seconds. A booster that ended meanwhile counts for its part of the time.
    /// </summary>
    public double MeanFactor(double since, double seconds)
    {
        var booster = timers.GetGlobalBoostTimeValue;
        var boosted = Math.Min(booster.EndTimeBoost, since + seconds) - Math.Max(booster.StartTimeBoost, since);
        return boosted > 0 ? 1 + (booster.BoostValue - 1) * boosted / seconds : 1;
    }

    /// <summary>Multiplies income by the current factor. Expenses and special resources, such as currencies, stay as they are.</summary>
    public double Boost(ResourceTypeEnum resource, double amount) => IsBoosted(resource, amount) ? amount * Factor : amount;

    /// <summary>Multiplies income by the factor of another time. Expenses and special resources stay as they are.</summary>
    public Dictionary<ResourceTypeEnum, int> Boost(IReadOnlyDictionary<ResourceTypeEnum, int> amounts, double factor) =>
        amounts.ToDictionary(static pair => pair.Key, pair => IsBoosted(pair.Key, pair.Value) ? int.CreateSaturating(pair.Value * factor) : pair.Value);

    /// <summary>
    /// Pays income from a moment of the player's last absence, or from now, with the factor of that moment. The moment is in Unix seconds. Returns what was
    /// paid.
    /// </summary>
    public Dictionary<ResourceTypeEnum, int> Pay(IReadOnlyDictionary<ResourceTypeEnum, int> gain, double moment)
    {
        var paid = Boost(gain, FactorAt(moment));
        signalBus.Fire(ResourcesSignal.AddExactly(paid));
        return paid;
    }

    /// <summary>Uses one of the player's boosters, which replaces a running one. Returns false if the player has none.</summary>
    public bool TryStart(ResourceTypeEnum booster, double seconds)
    {
        if (!wallet.TryPay(booster, 1)) return false;
        foreach (var name in Names) signalBus.Fire(new RemoveTimeSignal { GUID = name, CompletedActionTypeID = CompletedActionTypeEnum.Boost });
        signalBus.Fire(new RegisterTimeSignal { UID = $"{booster}", Id = CompletedActionTypeEnum.Boost, Duration = seconds });
        return true;
    }

    /// <summary>Calls the action whenever a booster starts or ends.</summary>
    public void Watch(Action changed, Lifetime lifetime)
    {
        signalBus.Subscribe<RegisterTimeSignal>(signal => OnTimer(signal.Id), lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(signal => OnTimer(signal.Id), lifetime);
        signalBus.Subscribe<RemoveTimeSignal>(signal => OnTimer(signal.CompletedActionTypeID), lifetime);

        void OnTimer(CompletedActionTypeEnum timer)
        {
            if (timer == CompletedActionTypeEnum.Boost) changed();
        }
    }

    private bool IsBoosted(ResourceTypeEnum resource, double amount) =>
        amount > 0 && catalogue.Resources.GetValueOrDefault(resource)?.ResourceGroupType != ResourceGroupTypeEnum.Specials;
}
