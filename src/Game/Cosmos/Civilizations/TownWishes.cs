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
        var wishes = town.CivilizationTaskBasicData
            .Select(granted => timers.SecondsLeft(CivilizationManager.TaskTimer(town.UID, granted.TaskIndex), CompletedActionTypeEnum.CivilizationBasicTask))
            .Order().ToList();
        var wish = new Promise(PromiseKindEnum.Wish, towns.NameOf(town), "They have thought of something new", wishes.FirstOrDefault())
        {
            Planet = planets.GetDataFromSave(town.UID), People = town.CivilizationType, Growth = stages.GrowthOf(town),
        };
        var open = towns.FindOrders(town).Count();
        if (wish.Planet is null || stages.FindNext(town, open) is not { } next) return wish;
        var last = next.Deliveries - TownStages.DeliveriesTo(town) - open - 1;
        if (last >= wishes.Count) return wish;
        return wish with
        {
            Kind = PromiseKindEnum.Town,
            Name = $"A {next.Name.ToLowerInvariant()} on {planets.GetFullName(wish.Planet)}",
            SecondsLeft = wishes[last],
            Growth = stages.GrowthAfter(next.Deliveries),
        };
    }
}
