namespace Quenvell.Data;

/// <summary>Where a resource comes from.</summary>
public sealed class ResourceDetailsWindowSO : IConfigurationAsset
{
    /// <summary>One line each, in this order.</summary>
    public List<ResourceDetailsContainer> ResourceDetailsContainer { get; set; } = [];
}
