namespace Quenvell.Data;

/// <summary>A point on the way to the goal of a long mission, which is celebrated and already pays.</summary>
public sealed class MissionStage : IConfigurationAsset
{
    /// <summary>The progress of the mission at which the stage is reached.</summary>
    public int Value { get; set; }

    /// <summary>The golden title of the celebration.</summary>
    public string Title { get; set; } = "";

    /// <summary>What there is to see from now on.</summary>
    public string Brings { get; set; } = "";

    public GoalReward Reward { get; set; } = new();
}
