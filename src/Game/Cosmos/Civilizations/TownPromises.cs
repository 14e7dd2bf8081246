/*
 * Turns the wishes of towns into promises. AnnounceOpen covers what the player can grant now,
 * Announce what comes once timers run out, so a town can give both. Each starts with a promise of
 * a wish and makes it one of a new stage if the deliveries suffice. FindWait builds on Announce
 * too, so its text and time follow the same rules.
 */
namespace Quenvell.Game;

/// <summary>
/// Announces towns with wishes that the player can grant. For other towns it tells when they have new wishes, or enough of them to reach the next stage.
/// </summary>
public sealed class TownPromises(CivilizationManager towns, TownWishes wishes, TownStages stages, PlanetManager planets, TimeManager timers) : IPromises
{
    public IEnumerable<Promise> FindPromises() =>
        wishes.FindTogether().Select(town => AnnounceOpen(town.Town, town.Wishes)).OfType<Promise>()
            .Concat(towns.GetDataFromSave().Select(Announce).Where(static promise => promise.SecondsLeft > 0));

    /// <summary>Returns the wait for the next wishes, or null if no town will have any.</summary>
    /// <param name="isForMetropolis">Whether only peoples without a metropolis count.</param>
    public MissionWait? FindWait(bool isForMetropolis)
    {
        // A people with a metropolis drops out with all its towns, even those that are still
        // small.
        var resting = towns.GetDataFromSave()
            .FindAll(town => town.CivilizationTaskBasicData.Count > 0 && !(isForMetropolis && stages.HasMetropolis(town.CivilizationType)));
        // Both functions call Announce anew, so the time stays current, but the list of towns is
        // fixed here. Min needs it not to be empty.
        return resting.Count == 0 ? null : new MissionWait(
            () => Promises.FindGreatest(resting.Select(Announce)) is { } next ? $"{next.Name} in {TimeUtils.ToRoughTime(next.SecondsLeft)}" : "",
            () => resting.Min(town => Announce(town).SecondsLeft));
    }

    private Promise? AnnounceOpen(CivilizationData town, List<CivilizationBasicTaskSO> grantable)
    {
        if (planets.GetDataFromSave(town.UID) is not { } planet) return null;
        // True sorts above false, so a wish that pays tachyons wins, else the first one. The list
        // must not be empty.
        var wish = grantable.MaxBy(static wish => wish.RewardType == ResourceTypeEnum.Tachyon)!;
        var promise = new Promise(
            PromiseKindEnum.Wish, towns.NameOf(town),
            $"{ResourceTexts.Tell(wish.RewardType, wish.RewardValue)} for {ResourceTexts.Tell(wish.DeliveryResourceType, wish.Value)}")
        {
            Planet = planet, People = town.CivilizationType, Growth = stages.GrowthOf(town),
        };
        // GrowthAfter takes this total, while TellGrown adds the earlier deliveries itself and
        // gets only the number of new ones.
        var deliveries = TownStages.DeliveriesTo(town) + grantable.Count;
        return stages.TellGrown(town, grantable.Count) is not { Length: > 0 } grown ? promise : promise with
        {
            Kind = PromiseKindEnum.Town,
            Name = $"{char.ToUpperInvariant(grown[0])}{grown[1..]} on {planets.GetFullName(planet)}",
            Gain = $"{stages.TellGiftAfter(town, deliveries)} as soon as it stands",
            Growth = stages.GrowthAfter(deliveries),
        };
    }

    private Promise Announce(CivilizationData town)
    {
        var rests = town.CivilizationTaskBasicData.Select(granted => (SecondsLeft: SecondsTo(town, granted.TaskIndex), granted.TaskIndex)).Order().ToList();
        var first = rests.Count > 0 ? wishes.GetNext(town, rests[0].TaskIndex) : null;
        // Without resting wishes this gives 0 seconds, and FindPromises leaves the town out.
        var wish = new Promise(PromiseKindEnum.Wish, towns.NameOf(town), "They have thought of something new", rests.FirstOrDefault().SecondsLeft)
        {
            Planet = planets.GetDataFromSave(town.UID), People = town.CivilizationType, Growth = stages.GrowthOf(town),
            Pay = first is null ? "" : ResourceTexts.Tell(first.RewardType, first.RewardValue),
        };
        var open = wishes.CountGrantable(town);
        if (wish.Planet is null || stages.FindNext(town, open) is not { } next) return wish;
        // Index of the resting wish that completes the stage. With 10 deliveries needed, 6 made
        // and 2 wishes open, it is 1, the second to return. FindNext already counts the open
        // wishes, so it can't be negative.
        var last = next.Deliveries - TownStages.DeliveriesTo(town) - open - 1;
        // Only wishes that the player could grant today count, so that the promise comes true.
        rests.RemoveAll(rest => wishes.GetNext(town, rest.TaskIndex) is not { } asked || !wishes.CanSpare(asked));
        // Too few affordable wishes return to reach the stage, so only the soonest wish is
        // promised, whether affordable or not.
        if (last >= rests.Count) return wish;
        return wish with
        {
            Kind = PromiseKindEnum.Town,
            Name = $"A {next.Name.ToLowerInvariant()} on {planets.GetFullName(wish.Planet)}",
            Pay = stages.TellGiftAfter(town, next.Deliveries),
            SecondsLeft = rests[last].SecondsLeft,
            Growth = stages.GrowthAfter(next.Deliveries),
        };
    }

    private double SecondsTo(CivilizationData town, int wish) =>
        timers.SecondsLeft(CivilizationManager.TaskTimer(town.UID, wish), CompletedActionTypeEnum.CivilizationBasicTask);
}
