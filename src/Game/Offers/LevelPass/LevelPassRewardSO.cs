namespace Quenvell.Data;

public sealed class LevelPassRewardSO : IConfigurationAsset
{
    /// <summary>Only rewards of a resource can be claimed.</summary>
    public LevelPassRewardTypeEnum LevelPassRewardType { get; set; }

    public ResourceTypeEnum ResourceTypeReward { get; set; }

    public double RewardValue { get; set; }
}
