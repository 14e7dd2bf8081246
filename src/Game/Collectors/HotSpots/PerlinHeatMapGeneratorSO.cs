namespace Quenvell.Data;

/// <summary>How the heat of a layer is spread and where it makes hot spots.</summary>
public sealed class PerlinHeatMapGeneratorSO : IConfigurationAsset
{
    /// <summary>Layers of noise, one on top of the other.</summary>
    public List<HeatMapGeneratorOctaveData> GeneratorOctaveList { get; set; } = [new()];

    /// <summary>Leads to another part of the noise.</summary>
    public int ExtraRandomSeed { get; set; }

    /// <summary>How many of the fields near the middle are magnetic, from 0 to 1.</summary>
    public float ChanceForGravityFieldToBecomeMagnetic { get; set; } = 0.4f;

    /// <summary>From this heat on a place belongs to a hot spot.</summary>
    public float HotspotDetectionThreshold { get; set; } = 0.6f;

    public float MinHeatMapValue { get; set; }

    public float MaxHeatMapValue { get; set; } = 1.1f;

    /// <summary>So close to the initial singularity there is no hot spot.</summary>
    public float InitialSingularityHotSpotCollisionRadius { get; set; } = 60;

    /// <summary>What the place of a tile's first hot spot is divided by to find the seed of their types.</summary>
    public Vector2 HotSpotRandomAxialSeed { get; set; } = new(15, 17);

    public float MinHotSpotRadius { get; set; } = 5;

    /// <summary>Farther out the types take turns.</summary>
    public float AlternateSpawnedHotspotsTypesOutsideRadius { get; set; } = 200;
}

/// <summary>One layer of noise.</summary>
public sealed class HeatMapGeneratorOctaveData
{
    /// <summary>Hills and valleys along a tile.</summary>
    public float Frequency { get; set; } = 10;

    /// <summary>Above 1 the cold places get colder.</summary>
    public float Contrast { get; set; } = 1.2f;

    public float MaxAmplitude { get; set; } = 1;

    public float MinAmplitude { get; set; }
}
