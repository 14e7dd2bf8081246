namespace Quenvell.Game;

/// <summary>How the picture is processed in each kind of place.</summary>
public static class Looks
{
    public static readonly Look Plasma = new();
    public static readonly Look SolarSystem = new() { BloomThreshold = 0.7f, Bloom = 0.42f };
    public static readonly Look Galaxy = new() { BloomThreshold = 1.1f, Bloom = 0.26f };
}
