namespace Quenvell.Data;

public sealed class InitialSingularitySettings
{
    /// <summary>Distance within which the player unloads, at scale 1.</summary>
    public float UnloadRadius { get; set; } = 22;

    /// <summary>The size in each layer. Layers without an entry have no singularity.</summary>
    public Dictionary<LayerTypeEnum, float> Scales { get; set; } = [];
}
