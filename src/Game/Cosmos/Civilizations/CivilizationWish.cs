namespace Quenvell.Data;

/// <summary>How a civilization puts what it asks for.</summary>
public class CivilizationWish : IConfigurationAsset
{
    /// <summary>What the player reads first.</summary>
    public string Title { get; set; } = "";

    /// <summary>What the player reads then.</summary>
    public string Description { get; set; } = "";

    /// <summary>What they say once they have it.</summary>
    public string Thanks { get; set; } = "";

    /// <summary>How much of it is to be delivered.</summary>
    public int Value { get; set; }

    /// <summary>How much it pays.</summary>
    public int RewardValue { get; set; }
}
