namespace Quenvell.Data;

public sealed class ConveyorBeltConfigurationSO : IConfigurationAsset
{
    public ConveyorBeltGeneratorConfiguration GeneratorConfiguration { get; set; } = new();

    /// <summary>World units per second.</summary>
    public float BeltBaseSpeed { get; set; } = 25;

    /// <summary>Seconds between two particles of one load.</summary>
    public float MinimumDistanceBetweenParticles { get; set; } = 0.15f;
}
