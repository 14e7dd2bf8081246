namespace Quenvell.Data;

/// <summary>The initial singularity in the layers that have one.</summary>
public sealed class InitialSingularitySettings
{
    /// <summary>How near the player unloads, at scale 1.</summary>
    public float UnloadRadius { get; set; } = 22;

    /// <summary>Its size in each layer.</summary>
    public Dictionary<LayerTypeEnum, float> Scales { get; set; } = [];
}
