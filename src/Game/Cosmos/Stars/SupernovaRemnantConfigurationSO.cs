namespace Quenvell.Data;

/// <summary>What is left of a star.</summary>
public sealed class SupernovaRemnantConfigurationSO : IConfigurationAsset
{
    /// <summary>In world units.</summary>
    public float Radius { get; set; }

    /// <summary>How many planets can go around it.</summary>
    public int OrbitCount { get; set; }

    /// <summary>How far it bends space, in world units.</summary>
    public float VisualWellRadius { get; set; }
}
