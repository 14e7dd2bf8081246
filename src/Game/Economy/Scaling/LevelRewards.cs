namespace Quenvell.Game;

/// <summary>Rewards that grow with the player's level.</summary>
internal static class LevelRewards
{
    /// <summary>What a reward comes to now, rounded up. Tachyons and Skipits stay as they are.</summary>
    /// <param name="economy">Knows the player's level.</param>
    /// <param name="rewards">What a player without a level gets.</param>
    /// <param name="round">To tens or to hundreds.</param>
    /// <param name="times">So many times as much of all that grows.</param>
    public static Dictionary<ResourceTypeEnum, double> ScaleRewards(
        this EconomyMediator economy, IReadOnlyDictionary<ResourceTypeEnum, double> rewards, Func<int, int> round, int times = 1) =>
        rewards.ToDictionary(static reward => reward.Key, reward => reward.Key is ResourceTypeEnum.Tachyon or ResourceTypeEnum.Skipits
            ? reward.Value
            : economy.ScaleReward(reward.Value * times, round));

    public static int ScaleReward(this EconomyMediator economy, double amount, Func<int, int> round) =>
        round(int.CreateSaturating(economy.GetLevelScaleValue((float)amount)));
}
