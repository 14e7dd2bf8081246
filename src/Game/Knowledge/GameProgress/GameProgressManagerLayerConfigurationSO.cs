namespace Quenvell.Data;

/// <summary>An epoch and what it needs.</summary>
public sealed class GameProgressManagerLayerConfigurationSO : IConfigurationAsset
{
    public GameProgressLayerTypeEnum LayerType { get; set; }

    public Dictionary<ResourceTypeEnum, double> RequiredResources { get; set; } = [];

    /// <summary>What one press takes at most.</summary>
    public Dictionary<ResourceTypeEnum, double> ResourcesGivenPerButtonTick { get; set; } = [];

    /// <summary>Resources that are listed first, in this order.</summary>
    public List<ResourceTypeEnum> ForceDisplayOrder { get; set; } = [];
}
