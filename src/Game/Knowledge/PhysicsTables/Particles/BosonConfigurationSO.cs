namespace Quenvell.Data;

/// <summary>A particle and its place in the chart, whose rows are counted downwards.</summary>
public sealed class BosonConfigurationSO
{
    public int PositionX { get; set; }

    public int PositionY { get; set; }

    public string Name { get; set; } = "";

    public string Symbol { get; set; } = "";

    public string Mass { get; set; } = "";

    public string Charge { get; set; } = "";

    public string Spin { get; set; } = "";

    /// <summary>What it is, and what the player has to do with it.</summary>
    public string About { get; set; } = "";

    /// <summary>It is found and claimed together with all of its group.</summary>
    public BosonCategoryEnum Category { get; set; }

    public int Reward { get; set; }

    /// <summary>What the player has of it, if he can have any.</summary>
    public ResourceTypeEnum Resource { get; set; }
}
