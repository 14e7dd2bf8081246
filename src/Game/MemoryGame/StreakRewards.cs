namespace Quenvell.MemoryGame;

/// <summary>What the player wins with every few levels.</summary>
public sealed class StreakRewards(MemoryGameSo settings, TreasureGameSO treasure, EconomyMediator economy)
{
    /// <summary>How far it is from a level to the next prize or treasure, and what that is.</summary>
    public string TellNext(int level)
    {
        var streak = level / settings.WinStreakPerLevels;
        var (toPrize, toTreasure) = (LeftTo(settings.WinStreakPerLevels), LeftTo(treasure.StartGameEveryLevel));
        return toPrize <= toTreasure && Of(streak) is { Count: > 0 } prize
            ? Tell(toPrize, ResourceTexts.Tell(prize.First().Key, prize.First().Value))
            : Tell(toTreasure, "a treasure");

        int LeftTo(int every) => every - level % every;

        static string Tell(int left, string prize) => $"{left} more level{(left == 1 ? "" : "s")} to {prize}";
    }

    /// <summary>Counted from 0. Nothing after the last one.</summary>
    public Dictionary<ResourceTypeEnum, int> Of(int streak) => streak < settings.WinStreakResources.Count && settings.WinStreakResources[streak] is var prize
        ? economy.ScaleRewards(new Dictionary<ResourceTypeEnum, int> { [prize.ResourceType] = prize.Amount }, static amount => amount)
        : [];
}
