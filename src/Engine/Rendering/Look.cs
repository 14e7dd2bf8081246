namespace Corvamere.Engine;

/// <summary>How the finished picture is treated: glow, darkness, haze behind open windows.</summary>
public sealed record Look
{
    public static readonly Look Plasma = new();

    public static readonly Look SolarSystem = new() { BloomThreshold = 0.7f, Bloom = 0.42f, SmoothEdges = false };

    public static readonly Look Galaxy = SolarSystem with { Bloom = 0.26f };

    /// <summary>Light above this shines over its surroundings.</summary>
    public float BloomThreshold { get; init; } = 0.55f;

    public float Bloom { get; init; } = 0.55f;

    public float Exposure { get; init; } = 1;

    /// <summary>How much darker the corners are.</summary>
    public float Vignette { get; init; } = 0.55f;

    /// <summary>0 is sharp, 1 shows only the haze; 0.75 suits an open window.</summary>
    public float Blur { get; init; }

    /// <summary>What is left of the brightness; 0.62 suits an open window.</summary>
    public float Brightness { get; init; } = 1;

    /// <summary>Colour that fills the dark parts.</summary>
    public Vector3 Shadow { get; init; } = new(0.02f, 0.008f, 0.05f);

    /// <summary>Not for space, where it would turn stars into crosses.</summary>
    public bool SmoothEdges { get; init; } = true;
}
