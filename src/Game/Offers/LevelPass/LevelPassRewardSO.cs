namespace Quenvell.Data;

/// <summary>A reward of the level pass.</summary>
public sealed class LevelPassRewardSO : IConfigurationAsset
{
    /// <summary>Which of the following counts.</summary>
    public LevelPassRewardTypeEnum LevelPassRewardType { get; set; }

    /// <summary>The resource.</summary>
    public ResourceTypeEnum ResourceTypeReward { get; set; }

    /// <summary>How much of it.</summary>
    public double RewardValue { get; set; }
}
