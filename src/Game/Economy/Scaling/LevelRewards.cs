namespace Quenvell.Game;

/// <summary>Rewards that grow with the player.</summary>
internal static class LevelRewards
{
    /// <summary>What rewards come to now, rounded up.</summary>
    /// <param name="economy">Knows how far the player is.</param>
    /// <param name="rewards">What a player without a level gets.</param>
    /// <param name="round">To tens or to hundreds.</param>
    /// <param name="times">So many times as much of all that grows.</param>
    public static Dictionary<ResourceTypeEnum, double> ScaleRewards(
        this EconomyMediator economy, IReadOnlyDictionary<ResourceTypeEnum, double> rewards, Func<int, int> round, int times = 1) =>
        rewards.ToDictionary(static reward => reward.Key, reward => Grows(reward.Key) ? economy.ScaleReward(reward.Value * times, round) : reward.Value);

    /// <inheritdoc cref="ScaleRewards(EconomyMediator,IReadOnlyDictionary{ResourceTypeEnum,double},Func{int,int},int)"/>
    public static Dictionary<ResourceTypeEnum, int> ScaleRewards(
        this EconomyMediator economy, IReadOnlyDictionary<ResourceTypeEnum, int> rewards, Func<int, int> round, int times = 1) =>
        economy.ScaleRewards(CollectionUtils.ToAmounts(rewards), round, times).ToDictionary(static reward => reward.Key, static reward => (int)reward.Value);

    public static int ScaleReward(this EconomyMediator economy, double amount, Func<int, int> round) =>
        round(int.CreateSaturating(economy.GetGiftScaleValue((float)amount)));

    /// <summary>What is counted singly stays as it is.</summary>
    public static bool Grows(ResourceTypeEnum resource) => resource is not (
        ResourceTypeEnum.Tachyon or ResourceTypeEnum.Skipits or ResourceTypeEnum.StarCore or ResourceTypeEnum.SchrodingerCapsuleBlueprint
        or ResourceTypeEnum.Boost2 or ResourceTypeEnum.Boost4 or ResourceTypeEnum.Boost10);
}
