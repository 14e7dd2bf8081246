namespace Quenvell.Data;

/// <summary>Where a resource comes from.</summary>
public sealed class ResourceDetailsWindowSO : IConfigurationAsset
{
    /// <summary>The sources in the order of display. Those with the same first half of the sentence share a line.</summary>
    public List<ResourceDetailsContainer> ResourceDetailsContainer { get; set; } = [];
}
