namespace Quenvell.Game;

/// <summary>Scales rewards with the player's progress.</summary>
internal static class LevelRewards
{
    /// <summary>Returns what the rewards amount to now.</summary>
    /// <param name="rewards">The rewards for a player without a level.</param>
    /// <param name="round">Rounds up, to tens or to hundreds.</param>
    /// <param name="times">Factor for all rewards that grow.</param>
    public static Dictionary<ResourceTypeEnum, double> ScaleRewards(
        this EconomyMediator economy, IReadOnlyDictionary<ResourceTypeEnum, double> rewards, Func<int, int> round, int times = 1) =>
        rewards.ToDictionary(static reward => reward.Key, reward => Grows(reward.Key) ? economy.ScaleReward(reward.Value * times, round) : reward.Value);

    /// <inheritdoc cref="ScaleRewards(EconomyMediator,IReadOnlyDictionary{ResourceTypeEnum,double},Func{int,int},int)"/>
    public static Dictionary<ResourceTypeEnum, int> ScaleRewards(
        this EconomyMediator economy, IReadOnlyDictionary<ResourceTypeEnum, int> rewards, Func<int, int> round, int times = 1) =>
        CollectionUtils.ToWholeAmounts(economy.ScaleRewards(CollectionUtils.ToAmounts(rewards), round, times));

    public static int ScaleReward(this EconomyMediator economy, double amount, Func<int, int> round) =>
        round(int.CreateSaturating(economy.GetLevelScaleValue((float)amount)));

    /// <summary>Whether rewards of this resource grow with the player. Those that are counted one by one don't.</summary>
    public static bool Grows(ResourceTypeEnum resource) => resource is not (
        ResourceTypeEnum.Tachyon or ResourceTypeEnum.Skipits or ResourceTypeEnum.StarCore or ResourceTypeEnum.SchrodingerCapsuleBlueprint
        or ResourceTypeEnum.Boost2 or ResourceTypeEnum.Boost4 or ResourceTypeEnum.Boost10);
}
