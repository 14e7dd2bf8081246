namespace Quenvell.Data;

/// <summary>Texts and amounts of a wish.</summary>
public class CivilizationWish : IConfigurationAsset
{
    public string Title { get; set; } = "";

    public string Description { get; set; } = "";

    /// <summary>What the people say after the delivery.</summary>
    public string Thanks { get; set; } = "";

    /// <summary>Amount that the player must deliver.</summary>
    public int Value { get; set; }

    /// <summary>Amount of the reward.</summary>
    public int RewardValue { get; set; }
}
