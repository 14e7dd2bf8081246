namespace Quenvell.Data;

/// <summary>The cosmic strings.</summary>
public sealed class ConveyorBeltConfigurationSO : IConfigurationAsset
{
    /// <summary>How their ways are laid out.</summary>
    public ConveyorBeltGeneratorConfiguration GeneratorConfiguration { get; set; } = new();

    /// <summary>In world units a second.</summary>
    public float BeltBaseSpeed { get; set; } = 25;

    /// <summary>Seconds between two particles of one load.</summary>
    public float MinimumDistanceBetweenParticles { get; set; } = 0.15f;
}
