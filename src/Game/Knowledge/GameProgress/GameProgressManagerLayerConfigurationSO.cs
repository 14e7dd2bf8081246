namespace Quenvell.Data;

/// <summary>An epoch and what fills it.</summary>
public sealed class GameProgressManagerLayerConfigurationSO : IConfigurationAsset
{
    /// <summary>Which epoch it is.</summary>
    public GameProgressLayerTypeEnum LayerType { get; set; }

    /// <summary>What fills it.</summary>
    public Dictionary<ResourceTypeEnum, double> RequiredResources { get; set; } = [];

    /// <summary>What the fill button takes at once.</summary>
    public Dictionary<ResourceTypeEnum, double> ResourcesGivenPerButtonTick { get; set; } = [];

    /// <summary>Resources that are listed first.</summary>
    public List<ResourceTypeEnum> ForceDisplayOrder { get; set; } = [];
}
