namespace Quenvell.Data;

public sealed class StarNamesSO : IConfigurationAsset
{
    /// <summary>Names in the order in which stars get them.</summary>
    public List<string> StarNames { get; set; } = [];
}
