namespace Quenvell;

/// <summary>Returns prices and rewards as they have grown. Callers round the results.</summary>
public sealed class EconomyMediator(EconomyManager economy)
{
    /// <summary>The price of something new that works by itself.</summary>
    /// <param name="value">The price where the game begins.</param>
    /// <param name="radius">Distance from there.</param>
    public float GetAutomationScaleValue(float value, float radius) => economy.GetAutomationScaleValue(value, radius);

    /// <summary>The price of an upgrade for something in the world.</summary>
    /// <param name="value">The price where the game begins.</param>
    /// <param name="radius">Distance from there.</param>
    public float GetBasicScaleValue(float value, float radius) => economy.GetBasicScaleValue(value, radius);

    /// <summary>A reward at the player's level.</summary>
    /// <param name="value">The reward for a player without a level.</param>
    public float GetLevelScaleValue(float value) => economy.GetLevelScaleValue(value);
}
