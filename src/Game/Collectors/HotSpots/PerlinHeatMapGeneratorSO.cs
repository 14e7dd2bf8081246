namespace Quenvell.Data;

/// <summary>Settings for the heat of a layer and the hot spots in it.</summary>
public sealed class PerlinHeatMapGeneratorSO : IConfigurationAsset
{
    /// <summary>Layers of noise that are added up.</summary>
    public List<HeatMapGeneratorOctaveData> GeneratorOctaveList { get; set; } = [new()];

    /// <summary>Selects another part of the noise.</summary>
    public int ExtraRandomSeed { get; set; }

    /// <summary>Share of gluon fields near the middle, from 0 to 1.</summary>
    public float ChanceForGravityFieldToBecomeMagnetic { get; set; } = 0.4f;

    /// <summary>Points with at least this heat belong to a hot spot.</summary>
    public float HotspotDetectionThreshold { get; set; } = 0.6f;

    public float MinHeatMapValue { get; set; }

    public float MaxHeatMapValue { get; set; } = 1.1f;

    /// <summary>Distance from the initial singularity within which there are no hot spots.</summary>
    public float InitialSingularityHotSpotCollisionRadius { get; set; } = 60;

    /// <summary>The position of a tile's first hot spot, modulo these values, is the seed for the types of its fields.</summary>
    public Vector2 HotSpotRandomAxialSeed { get; set; } = new(15, 17);

    public float MinHotSpotRadius { get; set; } = 5;

    /// <summary>Distance from the middle beyond which gravity fields and gluon fields alternate.</summary>
    public float AlternateSpawnedHotspotsTypesOutsideRadius { get; set; } = 200;
}

public sealed class HeatMapGeneratorOctaveData
{
    /// <summary>Number of hills and valleys along a tile.</summary>
    public float Frequency { get; set; } = 10;

    /// <summary>Values above 1 make cold places colder.</summary>
    public float Contrast { get; set; } = 1.2f;

    public float MaxAmplitude { get; set; } = 1;

    public float MinAmplitude { get; set; }
}
