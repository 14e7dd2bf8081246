namespace Quenvell.Data;

/// <summary>A place on the way to the goal of a long mission, where it is celebrated and pays already.</summary>
public sealed class MissionStage : IConfigurationAsset
{
    /// <summary>How many it takes, from the beginning of the mission.</summary>
    public int Value { get; set; }

    /// <summary>What the player reads in gold.</summary>
    public string Title { get; set; } = "";

    /// <summary>What there is to see from now on.</summary>
    public string Brings { get; set; } = "";

    public GoalReward Reward { get; set; } = new();
}
