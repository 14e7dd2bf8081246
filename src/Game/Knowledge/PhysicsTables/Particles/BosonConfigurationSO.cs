namespace Quenvell.Data;

/// <summary>A particle and its place in the chart. Rows are counted downwards.</summary>
public sealed class BosonConfigurationSO
{
    public int PositionX { get; set; }

    public int PositionY { get; set; }

    public string Name { get; set; } = "";

    public string Symbol { get; set; } = "";

    public string Mass { get; set; } = "";

    public string Charge { get; set; } = "";

    public string Spin { get; set; } = "";

    /// <summary>The group, all of which is found and claimed together.</summary>
    public BosonCategoryEnum Category { get; set; }

    public int Reward { get; set; }
}
