namespace Quenvell.MemoryGame;

/// <summary>What the player wins with every few levels.</summary>
public sealed class StreakRewards(MemoryGameSo settings, EconomyMediator economy)
{
    /// <summary>How far it is from a level to the next prize, and what that is. Nothing after the last one.</summary>
    public string TellNext(int level)
    {
        var streak = level / settings.WinStreakPerLevels;
        if (streak >= settings.WinStreakResources.Count) return "";
        var (prize, left) = (settings.WinStreakResources[streak], (streak + 1) * settings.WinStreakPerLevels - level);
        var amount = Of(streak)[prize.ResourceType];
        return $"{left} more level{(left == 1 ? "" : "s")} to {ResourceTexts.Tell(prize.ResourceType, amount)}";
    }

    /// <summary>Counted from 0. Nothing after the last one.</summary>
    public Dictionary<ResourceTypeEnum, int> Of(int streak) => streak < settings.WinStreakResources.Count && settings.WinStreakResources[streak] is var prize
        ? economy.ScaleRewards(new Dictionary<ResourceTypeEnum, int> { [prize.ResourceType] = prize.Amount }, static amount => amount)
        : [];
}
