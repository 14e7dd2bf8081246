namespace Quenvell.Data;

/// <summary>Grows with the player's level, ever faster.</summary>
public sealed class LevelEconomyScaleEquationSO : IConfigurationAsset
{
    /// <summary>The level at which the whole factor is reached. It grows on beyond it.</summary>
    public float LevelMax { get; set; } = 18;

    /// <summary>How many times the value comes on top of it there.</summary>
    public float ScaleFactor { get; set; } = 9;

    /// <summary>
    /// Levels come fast at first, wealth comes later: what gifts have grown by is multiplied by this once the player has claimed so many quests.
    /// </summary>
    public Curve GiftFactorByQuests { get; set; } = [new CurvePoint(0, 1)];

    /// <summary>What the small tasks of the day pay is multiplied by this as well once the player has claimed so many quests.</summary>
    public Curve TaskFactorByQuests { get; set; } = [new CurvePoint(0, 1)];

    public float ScaleValue(float value, float level) => ScaleValue(value, level, 1);

    /// <param name="value">For a player without a level.</param>
    /// <param name="level">That of the player.</param>
    /// <param name="quests">How many he has claimed.</param>
    public float ScaleGift(float value, float level, int quests) => ScaleValue(value, level, GiftFactorByQuests.At(quests));

    /// <inheritdoc cref="ScaleGift"/>
    public float ScaleTask(float value, float level, int quests) => ScaleValue(value, level, GiftFactorByQuests.At(quests) * TaskFactorByQuests.At(quests));

    private float ScaleValue(float value, float level, float factor) => (level / LevelMax * (level / LevelMax) * ScaleFactor * factor + 1) * value;
}
