namespace Quenvell.MemoryGame;

/// <summary>The rewards for win streaks, which the player gets every few levels.</summary>
public sealed class StreakRewards(MemoryGameSo settings, TreasureGameSO treasure, EconomyMediator economy)
{
    /// <summary>Names the next reward after this level, a prize or a treasure, and its level: "a treasure at level 4".</summary>
    public string TellNext(int level)
    {
        var streak = level / settings.WinStreakPerLevels;
        var (toPrize, toTreasure) = (LeftTo(settings.WinStreakPerLevels), LeftTo(treasure.StartGameEveryLevel));
        return toPrize <= toTreasure && Of(streak) is { Count: > 0 } prize
            ? $"{ResourceTexts.Tell(prize.First().Key, prize.First().Value)} at level {level + toPrize}"
            : $"a treasure at level {level + toTreasure}";

        int LeftTo(int every) => every - level % every;
    }

    /// <summary>The reward of the win streak with this index, or nothing after the last one.</summary>
    public Dictionary<ResourceTypeEnum, int> Of(int streak) => streak < settings.WinStreakResources.Count && settings.WinStreakResources[streak] is var prize
        ? economy.ScaleRewards(new Dictionary<ResourceTypeEnum, int> { [prize.ResourceType] = prize.Amount }, static amount => amount)
        : [];
}
