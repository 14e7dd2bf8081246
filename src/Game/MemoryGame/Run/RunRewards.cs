namespace Quenvell.MemoryGame;

/// <summary>Pays the rewards of a run, and adds them to its summary. Returns the amounts with the gain of a booster, as the player gets them.</summary>
public sealed class RunRewards(
    MemoryGameSo settings, MemoryGameStateModel model, EconomyMediator economy, StreakRewards streaks, GlobalBoosters boosters, SignalBus signalBus)
{
    /// <summary>Pays the reward for the level that was just passed.</summary>
    public Dictionary<ResourceTypeEnum, int> PayLevel() => Pay(economy.ScaleRewards(settings.Resources, static amount => amount, Math.Max(model.Level, 1)));

    /// <param name="streak">Number of the win streak, counted from 1.</param>
    public Dictionary<ResourceTypeEnum, int> PayStreak(int streak) => Pay(streaks.Of(streak - 1));

    private Dictionary<ResourceTypeEnum, int> Pay(Dictionary<ResourceTypeEnum, int> rewards)
    {
        if (rewards.Count > 0) signalBus.Fire(ResourcesSignal.Add(rewards));
        var paid = boosters.Boost(rewards, boosters.Factor);
        foreach (var (resource, amount) in paid) model.AddReward(resource, amount);
        return paid;
    }
}
