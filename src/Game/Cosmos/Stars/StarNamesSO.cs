namespace Quenvell.Data;

/// <summary>What stars are called.</summary>
public sealed class StarNamesSO : IConfigurationAsset
{
    /// <summary>In the order in which stars get them.</summary>
    public List<string> StarNames { get; set; } = [];
}
