namespace Quenvell.Game;

/// <summary>Finds the quickest way to a resource that the player lacks, from what they carry to what comes in by itself.</summary>
public sealed class ShortageAdvice(
    ResourcesMediator wallet, ExpectedIncome income, PlayerStorageManager storage, IEnumerable<IWaitingRewards> rewards, TownWishes wishes,
    MakingAdvice making, ProductionOrders orders, SignalBus signalBus)
{
    private const int MostPlaces = 3;

    /// <summary>How long a line with several places may be.</summary>
    private const int MostLetters = 40;

    private const double SecondsOfLoad = 30;

    /// <summary>Says where the player gets what is missing, and how long that takes.</summary>
    public (string Places, string Time) Tell(ResourceTypeEnum resource, double missing) =>
        storage.GainAtHome(resource) >= missing
            ? ("Take home what you carry", "That is enough")
            : TellOffer(resource, missing) ?? TellOrder(resource, missing)
                ?? (TellPlaces(resource, MostPlaces), TellTime(resource, missing));

    /// <summary>Says when the missing amount comes in by itself, or else where the player gets it.</summary>
    public string TellInShort(ResourceTypeEnum resource, double missing) =>
        !Shortages.CanCatch(resource) && income.SecondsTo(resource, missing) is var seconds && double.IsFinite(seconds)
            ? $"{ResourceTexts.TitleOf(resource, missing)} in {TimeUtils.ToRoughTime(seconds)}"
            : TellPlaces(resource, most: 1);

    /// <summary>
    /// Says how long the missing amount takes to come in by itself. If the factory makes it much sooner, leads there. If nothing brings it in, leads to the
    /// machine that makes the resource.
    /// </summary>
    /// <param name="rate">Income per second, after costs.</param>
    public SettlingStep FindArrival(ResourceTypeEnum resource, double missing, double rate)
    {
        if (orders.Find(resource, missing) is { } order) return new(order.Tell(), () => signalBus.Fire(new FactoryWindowSignal(order)));
        if (rate == 0 && making.Find(resource, int.CreateSaturating(Math.Ceiling(missing))) is { } step) return step;
        var seconds = income.SecondsTo(resource, missing);
        return new(Shortages.TellTime(missing, seconds > 0 && double.IsFinite(seconds) ? missing / seconds : rate));
    }

    /// <summary>
    /// Names somebody who would pay some of the resource now, however much the player has, or says out of what they can make it. Null if there is no such way.
    /// </summary>
    public string? TellOffer(ResourceTypeEnum resource) =>
        TellOffer(resource, double.PositiveInfinity)?.Places ?? orders.TellWay(resource) ?? FindReward(resource);

    /// <summary>Names a people that pays more of the resource than a single flight brings. Null if there is none.</summary>
    private (string Places, string Time)? TellOffer(ResourceTypeEnum resource, double missing)
    {
        if (Shortages.CanCatch(resource) && missing <= storage.PlayerStorageCapacity) return null;
        if (wishes.FindOffer(resource) is not var (people, order)) return null;
        var (gain, wish) = (NumberUtils.ToShortScale(order.RewardValue), NumberUtils.ToShortScale(order.Value));
        return ($"{people.Name} pay {gain} for {wish} {ResourceTexts.NameOf(order.DeliveryResourceType, order.Value)}",
            order.RewardValue >= missing ? "You have it: one delivery is enough" : "You have it: deliver it in space");
    }

    private (string Places, string Time)? TellOrder(ResourceTypeEnum resource, double missing) => orders.Find(resource, missing) is { } order
        ? (ProductionOrders.TellWay(order.Recipe), $"Enough in {TimeUtils.ToRoughTime(order.Seconds)}")
        : null;

    /// <summary>A reward that waits comes before the usual places. Of these, as many are named as fit into a line.</summary>
    private string TellPlaces(ResourceTypeEnum resource, int most)
    {
        if (!Shortages.CanCatch(resource) && FindReward(resource) is { } waiting) return waiting;
        var places = wallet.TellSource(resource, most);
        return places.Length <= MostLetters || most == 1 ? places : TellPlaces(resource, most - 1);
    }

    private string? FindReward(ResourceTypeEnum resource) =>
        rewards.Select(feature => feature.FindReward(resource)).FirstOrDefault(static found => found is not null);

    /// <summary>For a resource that the player can catch, this is the number of flights, unless waiting is faster.</summary>
    private string TellTime(ResourceTypeEnum resource, double missing)
    {
        var rate = income.Of(resource);
        if (rate == 0 && wallet.GetResourceDetailsWindow(resource) is { Pace: { Length: > 0 } pace }) return pace;
        var loads = Math.Ceiling(missing / storage.PlayerStorageCapacity);
        if (!Shortages.CanCatch(resource) || missing < rate * loads * SecondsOfLoad) return FindArrival(resource, missing, rate).Text;
        return TellLoads(loads);
    }

    private static string TellLoads(double loads) => loads <= 1 ? "One load is enough" : $"{NumberUtils.ToShortScale(loads)} loads are enough";
}
