namespace Quenvell.Data;

/// <summary>The small gifts that are offered for a video now and then.</summary>
public sealed class RandomRewardedVideoRewardsSO
{
    /// <summary>Seconds between two offers.</summary>
    public double WaitTime { get; set; } = 30;

    /// <summary>Seconds in which the player may accept one.</summary>
    public float ReactionTime { get; set; }

    /// <summary>The ordinary gifts. The player gets to know them in this order, and gets none of what he has never seen.</summary>
    public SortedDictionary<RandomRewardedVideoRewardEnum, RandomRewardedVideoRewardSO> Rewards { get; set; } = [];

    /// <summary>How many of them there are for a player without gluon fields.</summary>
    public int RewardsCountBeforeGluonFields { get; set; } = 1;

    /// <summary>How many of them there are for a player without atoms.</summary>
    public int RewardsCountBeforeAtomLayerUnlocked { get; set; } = 2;

    /// <summary>The rare gifts.</summary>
    public SortedDictionary<RandomRewardedVideoRewardEnum, RandomRewardedVideoRewardSO> VirtualCurrencyRewards { get; set; } = [];

    /// <summary>How many of them there are for a player without the memory game.</summary>
    public int VirtualCurrencyRewardsCountBeforeMemoryGame { get; set; } = 1;

    /// <summary>Each offer of this number is a rare one.</summary>
    public int VirtualCurrencyOccurrenceCounter { get; set; } = 4;
}

public sealed class RandomRewardedVideoRewardSO : IConfigurationAsset
{
    public ResourceTypeEnum ResourceType { get; set; }

    public int RewardAmount { get; set; }

    /// <summary>It grows with the player.</summary>
    public bool IsLevelMultipliedReward { get; set; }
}
