namespace Quenvell.Data;

/// <summary>Settings for the small gifts that are sometimes offered for a video.</summary>
public sealed class RandomRewardedVideoRewardsSO
{
    /// <summary>Seconds between two offers.</summary>
    public double WaitTime { get; set; } = 30;

    /// <summary>Seconds in which the player can accept an offer.</summary>
    public float ReactionTime { get; set; }

    /// <summary>The ordinary gifts, in the order in which the player gets to know them.</summary>
    public SortedDictionary<RandomRewardedVideoRewardEnum, RandomRewardedVideoRewardSO> Rewards { get; set; } = [];

    /// <summary>Number of ordinary gifts for a player without gluon fields.</summary>
    public int RewardsCountBeforeGluonFields { get; set; } = 1;

    /// <summary>Number of ordinary gifts for a player without atoms.</summary>
    public int RewardsCountBeforeAtomLayerUnlocked { get; set; } = 2;

    /// <summary>The rare gifts.</summary>
    public SortedDictionary<RandomRewardedVideoRewardEnum, RandomRewardedVideoRewardSO> VirtualCurrencyRewards { get; set; } = [];

    /// <summary>Number of rare gifts for a player without the memory game.</summary>
    public int VirtualCurrencyRewardsCountBeforeMemoryGame { get; set; } = 1;

    /// <summary>After this many offers, the gift is a rare one.</summary>
    public int VirtualCurrencyOccurrenceCounter { get; set; } = 4;
}

public sealed class RandomRewardedVideoRewardSO : IConfigurationAsset
{
    public ResourceTypeEnum ResourceType { get; set; }

    public int RewardAmount { get; set; }

    /// <summary>Whether the amount grows with the player's level.</summary>
    public bool IsLevelMultipliedReward { get; set; }
}
