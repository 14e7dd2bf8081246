namespace Quenvell.Game;

/// <summary>Knows the town that has the most wishes for the player, and announces when others will wish for something again.</summary>
public sealed class TownWishes(CivilizationManager towns, TownStages stages, PlanetManager planets, TimeManager timers) : IPromises
{
    public IEnumerable<Promise> FindPromises() => towns.GetDataFromSave().Select(Announce).Where(static promise => promise.SecondsLeft > 0);

    /// <summary>Who has the most wishes for him, of all but one.</summary>
    public CivilizationData? FindAsking(CivilizationData? except) =>
        towns.GetDataFromSave().Where(town => town != except && towns.AwaitsDelivery(town)).MaxBy(towns.CountGrantable);

    /// <summary>"a wish that you can grant" or "3 wishes that you can grant".</summary>
    public string TellWishes(CivilizationData town) =>
        towns.CountGrantable(town) is > 1 and var wishes ? $"{wishes} wishes that you can grant" : "a wish that you can grant";

    private double SecondsToNextWish(CivilizationData town) => town.CivilizationTaskBasicData
        .Select(granted => timers.SecondsLeft(CivilizationManager.TaskTimer(town.UID, granted.TaskIndex), CompletedActionTypeEnum.CivilizationBasicTask))
        .DefaultIfEmpty().Min();

    private Promise Announce(CivilizationData town)
    {
        var planet = planets.GetDataFromSave(town.UID);
        return new Promise(PromiseKindEnum.Wish, towns.NameOf(town), "They have thought of something new", SecondsToNextWish(town))
        {
            Planet = planet, People = town.CivilizationType, Growth = stages.GrowthOf(town),
        };
    }
}
