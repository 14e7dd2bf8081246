namespace Quenvell.Game;

/// <summary>Scales rewards with the player's level.</summary>
internal static class LevelRewards
{
    /// <summary>Returns what the rewards amount to now. Tachyons and Skipits don't grow.</summary>
    /// <param name="rewards">The rewards for a player without a level.</param>
    /// <param name="round">Rounds up, to tens or to hundreds.</param>
    /// <param name="times">Factor for all rewards that grow.</param>
    public static Dictionary<ResourceTypeEnum, double> ScaleRewards(
        this EconomyMediator economy, IReadOnlyDictionary<ResourceTypeEnum, double> rewards, Func<int, int> round, int times = 1) => rewards.ToDictionary(
            static reward => reward.Key,
            reward => reward.Key is ResourceTypeEnum.Tachyon or ResourceTypeEnum.Skipits ? reward.Value : economy.ScaleReward(reward.Value * times, round));

    public static int ScaleReward(this EconomyMediator economy, double amount, Func<int, int> round) =>
        round(int.CreateSaturating(economy.GetLevelScaleValue((float)amount)));
}
