namespace Quenvell.Data;

/// <summary>The letters that the guide and the player's towns write, in the order in which they arrive.</summary>
public sealed class TownLettersSO : IConfigurationAsset
{
    public List<TownLetterSO> Letters { get; set; } = [];
}

public sealed class TownLetterSO
{
    /// <summary>Saved as soon as the letter has arrived, so it must never change.</summary>
    public string Id { get; set; } = "";

    /// <summary>The people that writes. The letter can't come before one of them has settled. With None, the guide writes.</summary>
    public CivilizationTypeEnum From { get; set; }

    /// <summary>The guide writes when the first quest is claimed and the second isn't.</summary>
    public QuestTypeEnum After { get; set; }

    /// <inheritdoc cref="After"/>
    public QuestTypeEnum Until { get; set; }

    /// <summary>Number of wishes that the player must have granted to all towns together.</summary>
    public int Wishes { get; set; }

    public string Title { get; set; } = "";

    public string Message { get; set; } = "";

    /// <summary>Name of the picture. Null means a view of the town.</summary>
    public string? Picture { get; set; }

    public Dictionary<ResourceTypeEnum, double> Gift { get; set; } = [];
}
