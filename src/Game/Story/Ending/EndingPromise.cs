namespace Quenvell.Game;

/// <summary>Announces the ending to a player who left the game before it was over, with a picture of the town that the ending begins with.</summary>
public sealed class EndingPromise(GameManager game, HomeSystem home, CivilizationManager civilizations, TownStages stages) : IPromises
{
    public IEnumerable<Promise> FindPromises()
    {
        if (!game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue)) return [];
        var ending = new Promise(PromiseKindEnum.Ending, "Every quest is done", "Now see what has become of it all");
        if (home.Find()?.Planets[0].Planet is not { } planet || civilizations.GetDataFromSave(planet.UID) is not { } town) return [ending];
        return [ending with { Planet = planet, People = town.CivilizationType, Growth = stages.GrowthOf(town) }];
    }
}
