namespace Quenvell.Data;

/// <summary>Where a resource comes from.</summary>
public sealed class ResourceDetailsWindowSO : IConfigurationAsset
{
    /// <summary>How a player who lacks some comes by it soonest. Without it he is told the places.</summary>
    public string Advice { get; set; } = "";

    /// <summary>How fast that goes, for what nothing brings in by itself.</summary>
    public string Pace { get; set; } = "";

    /// <summary>One line each, in this order.</summary>
    public List<ResourceDetailsContainer> ResourceDetailsContainer { get; set; } = [];
}
