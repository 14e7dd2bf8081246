namespace Quenvell.Data;

/// <summary>Rewards that grow with the player's level, ever faster.</summary>
public sealed class LevelEconomyScaleEquationSO : IConfigurationAsset
{
    /// <summary>The level at which the growth reaches <see cref="ScaleFactor"/>. Rewards grow on beyond it.</summary>
    public float LevelMax { get; set; } = 18;

    /// <summary>How much is added at <see cref="LevelMax"/>, as a multiple of the original value.</summary>
    public float ScaleFactor { get; set; } = 9;

    /// <summary>Factor for the growth of gifts, by the number of claimed quests. Levels come fast at first, but wealth comes later.</summary>
    public Curve GiftFactorByQuests { get; set; } = [new CurvePoint(0, 1)];

    /// <summary>Another factor for the growth of what the player gets once a day, by the number of claimed quests.</summary>
    public Curve DailyFactorByQuests { get; set; } = [new CurvePoint(0, 1)];

    public float ScaleValue(float value, float level) => ScaleValue(value, level, 1);

    /// <param name="value">The reward for a player without a level.</param>
    /// <param name="quests">Number of claimed quests.</param>
    public float ScaleGift(float value, float level, int quests) => ScaleValue(value, level, GiftFactorByQuests.At(quests));

    /// <inheritdoc cref="ScaleGift"/>
    public float ScaleDaily(float value, float level, int quests) => ScaleValue(value, level, GiftFactorByQuests.At(quests) * DailyFactorByQuests.At(quests));

    private float ScaleValue(float value, float level, float factor) => (level / LevelMax * (level / LevelMax) * ScaleFactor * factor + 1) * value;
}
