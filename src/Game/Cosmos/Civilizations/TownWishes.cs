namespace Quenvell.Game;

/// <summary>
/// Knows the town that has the most wishes for the player, and announces when others will wish for something again, or for so much that they can become more
/// than they are.
/// </summary>
public sealed class TownWishes(CivilizationManager towns, TownStages stages, PlanetManager planets, TimeManager timers) : IPromises
{
    public IEnumerable<Promise> FindPromises() => towns.GetDataFromSave().Select(Announce).Where(static promise => promise.SecondsLeft > 0);

    /// <summary>Who has the most wishes for him, of all but one.</summary>
    public CivilizationData? FindAsking(CivilizationData? except) =>
        towns.GetDataFromSave().Where(town => town != except && towns.AwaitsDelivery(town)).MaxBy(towns.CountGrantable);

    /// <summary>"a wish that you can grant" or "3 wishes that you can grant".</summary>
    public string TellWishes(CivilizationData town) =>
        towns.CountGrantable(town) is > 1 and var wishes ? $"{wishes} wishes that you can grant" : "a wish that you can grant";

    private Promise Announce(CivilizationData town)
    {
        var wishes = town.CivilizationTaskBasicData.Select(granted => (SecondsLeft: SecondsTo(town, granted.TaskIndex), granted.TaskIndex)).Order().ToList();
        var next = wishes.Count > 0 ? towns.GetNextOrder(town, wishes[0].TaskIndex) : null;
        var wish = new Promise(PromiseKindEnum.Wish, towns.NameOf(town), "They have thought of something new", wishes.FirstOrDefault().SecondsLeft)
        {
            Planet = planets.GetDataFromSave(town.UID), People = town.CivilizationType, Growth = stages.GrowthOf(town),
            Pay = next is null ? "" : ResourceTexts.Tell(next.RewardType, next.RewardValue),
        };
        var open = towns.FindOrders(town).Count();
        if (wish.Planet is null || stages.FindNext(town, open) is not { } stage) return wish;
        var last = stage.Deliveries - TownStages.DeliveriesTo(town) - open - 1;
        if (last >= wishes.Count) return wish;
        return wish with
        {
            Kind = PromiseKindEnum.Town,
            Name = $"A {stage.Name.ToLowerInvariant()} on {planets.GetFullName(wish.Planet)}",
            Pay = stages.TellGiftAfter(town, stage.Deliveries),
            SecondsLeft = wishes[last].SecondsLeft,
            Growth = stages.GrowthAfter(stage.Deliveries),
        };
    }

    private double SecondsTo(CivilizationData town, int wish) =>
        timers.SecondsLeft(CivilizationManager.TaskTimer(town.UID, wish), CompletedActionTypeEnum.CivilizationBasicTask);
}
