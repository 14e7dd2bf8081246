namespace Quenvell.Data;

/// <summary>Grows with the distance from where the game begins.</summary>
public abstract class RadiusEconomyScaleEquationSO : IConfigurationAsset
{
    /// <summary>Where it has grown to the full.</summary>
    public float RadiusMax { get; set; } = 10500;

    /// <summary>How many times the value comes on top of it there.</summary>
    public float ScaleFactor { get; set; } = 9;

    /// <summary>Up to here nothing grows.</summary>
    public float Radius { get; set; } = 280;

    public float ScaleValue(float value, float radius) =>
        radius < Radius ? value : (Growth(Math.Min(1, (radius - Radius) / (RadiusMax - Radius))) * ScaleFactor + 1) * value;

    /// <param name="way">The part of the way that is covered, from 0 to 1.</param>
    protected abstract float Growth(float way);
}
