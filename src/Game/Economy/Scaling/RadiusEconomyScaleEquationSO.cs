namespace Quenvell.Data;

/// <summary>Prices that grow with the distance from where the game begins.</summary>
public abstract class RadiusEconomyScaleEquationSO : IConfigurationAsset
{
    /// <summary>The distance at which prices stop growing.</summary>
    public float RadiusMax { get; set; } = 10500;

    /// <summary>How much is added at <see cref="RadiusMax"/>, as a multiple of the original value.</summary>
    public float ScaleFactor { get; set; } = 9;

    /// <summary>Up to this distance prices don't grow.</summary>
    public float Radius { get; set; } = 280;

    public float ScaleValue(float value, float radius) =>
        radius < Radius ? value : (Growth(Math.Min(1, (radius - Radius) / (RadiusMax - Radius))) * ScaleFactor + 1) * value;

    /// <param name="way">The covered fraction of the distance between both radii.</param>
    protected abstract float Growth(float way);
}
