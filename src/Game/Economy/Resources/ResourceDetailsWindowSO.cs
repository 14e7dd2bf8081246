namespace Quenvell.Data;

/// <summary>Where a resource comes from.</summary>
public sealed class ResourceDetailsWindowSO : IConfigurationAsset
{
    /// <summary>The sources, one line each, in the order of display.</summary>
    public List<ResourceDetailsContainer> ResourceDetailsContainer { get; set; } = [];
}
