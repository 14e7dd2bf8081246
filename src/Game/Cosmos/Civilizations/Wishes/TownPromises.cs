/*
 * Turns the state of each town into promises, either ready now or due after a number of seconds.
 * Ready ones start from the wishes that GoodTrades picks across all towns, so their goods aren't
 * counted twice, and waiting ones from the granted wishes that ReturningWishes sorts by time. Both
 * paths first build a promise for a single wish and replace it with one for the town if a new
 * stage is within reach. Nothing is stored here, so each call reflects the current state.
 */
namespace Quenvell.Game;

/// <summary>
/// Announces towns with wishes that are worth granting. For other towns it tells when they have new wishes, or enough of them to reach the next stage.
/// </summary>
public sealed class TownPromises(
    CivilizationManager towns, TownWishes wishes, GoodTrades trades, ReturningWishes returning, TownStages stages, PlanetManager planets)
    : IPromises
{
    /// <summary>
    /// A town can appear twice, once for its open wishes and once for those that return. Zero
    /// seconds drops towns where no wish is granted.
    /// </summary>
    public IEnumerable<Promise> FindPromises() =>
        FindReady().Concat(towns.GetDataFromSave().Select(Announce).Where(static promise => promise.SecondsLeft > 0));

    public IEnumerable<Promise> FindReady() => trades.FindTogether().Select(town => AnnounceOpen(town.Town, town.Wishes)).OfType<Promise>();

    /// <summary>Returns the wait for the next wishes, or null if no town will have any.</summary>
    /// <param name="isForMetropolis">Whether only peoples without a metropolis count.</param>
    public MissionWait? FindWait(bool isForMetropolis)
    {
        var resting = towns.GetDataFromSave()
            .FindAll(town => returning.FindIn(town).Any() && !(isForMetropolis && stages.HasMetropolis(town.CivilizationType)));
        // The towns are fixed here, but both functions announce them anew at each call, so the
        // time left stays current.
        return resting.Count == 0 ? null : new MissionWait(
            () => TellWait(Promises.FindGreatest(resting.Select(Announce))!),
            () => resting.Min(town => Announce(town).SecondsLeft));
    }

    private static string TellWait(Promise next) =>
        $"{StringUtils.Capitalize(PromiseTexts.NameWithin(next))} in {TimeUtils.ToRoughTime(next.SecondsLeft)}";

    private Promise? AnnounceOpen(CivilizationData town, List<CivilizationBasicTaskSO> grantable)
    {
        if (planets.GetDataFromSave(town.UID) is not { } planet) return null;
        // True sorts above false, so the first wish that pays tachyons wins. Without one it is the
        // first of the list, which asks for the smallest amount. FindTogether leaves out towns
        // with an empty list.
        var wish = grantable.MaxBy(static wish => wish.RewardType == ResourceTypeEnum.Tachyon)!;
        var promise = new Promise(
            PromiseKindEnum.Wish, towns.NameOf(town),
            $"{ResourceTexts.Tell(wish.RewardType, wish.RewardValue)} for {ResourceTexts.Tell(wish.DeliveryResourceType, wish.Value)}")
        {
            Planet = planet, People = town.CivilizationType, Growth = stages.GrowthOf(town), Reward = wish.RewardType,
        };
        if (stages.TellGrown(town, grantable.Count) is not { Length: > 0 } grown) return promise;
        // Counts as if all these wishes were granted: 4 earlier deliveries and 2 wishes give 6.
        var deliveries = TownStages.DeliveriesTo(town) + grantable.Count;
        var gift = stages.GiftAfter(town, deliveries);
        return promise with
        {
            Kind = PromiseKindEnum.Town,
            Name = $"{StringUtils.Capitalize(grown)} on {planets.GetFullName(planet)}",
            Gain = $"{TownStages.TellGift(gift)} as soon as it stands",
            Pay = TownStages.TellGift(gift),
            Reward = gift.Keys.FirstOrDefault(),
            Growth = stages.GrowthAfter(deliveries),
        };
    }

    private Promise Announce(CivilizationData town)
    {
        // Without granted wishes this yields 0 seconds and a null wish, hence the null checks
        // below.
        var (seconds, first) = returning.FindIn(town).FirstOrDefault();
        var wish = new Promise(PromiseKindEnum.Wish, towns.NameOf(town), "They have thought of something new", seconds)
        {
            Planet = planets.GetDataFromSave(town.UID), People = town.CivilizationType, Growth = stages.GrowthOf(town),
            Pay = first is null ? "" : ResourceTexts.Tell(first.RewardType, first.RewardValue),
            Reward = first?.RewardType ?? default,
            Question = first is { IsRetold: false } && first.Title.EndsWith('?') ? first.Title : "",
        };
        if (wish.Planet is null || stages.FindNext(town, wishes.CountGrantable(town)) is not { } next) return wish;
        // Infinite means that one return of each payable wish isn't enough for the stage, so only
        // the next wish is promised.
        if (returning.SecondsTo(town, next) is var secondsToGrow && !double.IsFinite(secondsToGrow)) return wish;
        var gift = stages.GiftAfter(town, next.Deliveries);
        // The question belongs to the single wish, so it is cleared, and the time becomes that of
        // the last delivery needed.
        return wish with
        {
            Kind = PromiseKindEnum.Town,
            Name = $"A {next.Name.ToLowerInvariant()} on {planets.GetFullName(wish.Planet)}",
            Pay = TownStages.TellGift(gift),
            Reward = gift.Keys.FirstOrDefault(),
            Question = "",
            SecondsLeft = secondsToGrow,
            Growth = stages.GrowthAfter(next.Deliveries),
        };
    }
}
