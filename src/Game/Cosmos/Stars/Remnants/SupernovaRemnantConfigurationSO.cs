namespace Quenvell.Data;

public sealed class SupernovaRemnantConfigurationSO : IConfigurationAsset
{
    /// <summary>In world units.</summary>
    public float Radius { get; set; }

    /// <summary>Number of planets that can circle the remnant.</summary>
    public int OrbitCount { get; set; }

    /// <summary>Radius of the well that the remnant bends into space, in world units. Null if the star keeps its well.</summary>
    public float? VisualWellRadius { get; set; }
}
