namespace Quenvell.Data;

/// <summary>Where a resource comes from.</summary>
public sealed class ResourceDetailsWindowSO : IConfigurationAsset
{
    /// <summary>How a player who lacks the resource gets some soonest. If empty, they are told the places.</summary>
    public string Advice { get; set; } = "";

    /// <summary>The sources, one line each, in the order of display.</summary>
    public List<ResourceDetailsContainer> ResourceDetailsContainer { get; set; } = [];
}
