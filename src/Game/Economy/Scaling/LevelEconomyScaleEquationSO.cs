namespace Quenvell.Data;

/// <summary>Grows with the player's level, ever faster.</summary>
public sealed class LevelEconomyScaleEquationSO : IConfigurationAsset
{
    /// <summary>The level at which the whole factor is reached. It grows on beyond it.</summary>
    public float LevelMax { get; set; } = 18;

    /// <summary>How many times the value comes on top of it there.</summary>
    public float ScaleFactor { get; set; } = 9;

    public float ScaleValue(float value, float level) => (level / LevelMax * (level / LevelMax) * ScaleFactor + 1) * value;
}
