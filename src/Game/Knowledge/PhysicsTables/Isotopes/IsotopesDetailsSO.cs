namespace Quenvell.Data;

/// <summary>The isotopes of the chart, in the order in which they are revealed.</summary>
public sealed class IsotopesDetailsSO
{
    public Dictionary<IsotopeTypeEnum, IsotopeDetailsSO> Resources { get; set; } = [];
}
