namespace Quenvell.Data;

/// <summary>Rewards that grow with the player's level, ever faster.</summary>
public sealed class LevelEconomyScaleEquationSO : IConfigurationAsset
{
    /// <summary>The level at which the growth reaches <see cref="ScaleFactor"/>. Rewards grow on beyond it.</summary>
    public float LevelMax { get; set; } = 18;

    /// <summary>How much is added at <see cref="LevelMax"/>, as a multiple of the original value.</summary>
    public float ScaleFactor { get; set; } = 9;

    /// <param name="value">The reward for a player without a level.</param>
    public float ScaleValue(float value, float level) => (level / LevelMax * (level / LevelMax) * ScaleFactor + 1) * value;
}
