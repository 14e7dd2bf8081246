namespace Quenvell;

/// <summary>What prices and rewards have grown to. Callers round.</summary>
public sealed class EconomyMediator(Lazy<EconomyManager> economy)
{
    /// <summary>The price of something new that works by itself.</summary>
    /// <param name="value">What it costs where the game begins.</param>
    /// <param name="radius">How far from there it stands.</param>
    public float GetAutomationScaleValue(float value, float radius) => economy.Value.GetAutomationScaleValue(value, radius);

    /// <summary>The price of an upgrade of something that stands in the world.</summary>
    /// <param name="value">What it costs where the game begins.</param>
    /// <param name="radius">How far from there it stands.</param>
    public float GetBasicScaleValue(float value, float radius) => economy.Value.GetBasicScaleValue(value, radius);

    /// <summary>A reward at the player's level.</summary>
    /// <param name="value">What a player without a level gets.</param>
    public float GetLevelScaleValue(float value) => economy.Value.GetLevelScaleValue(value);

    /// <summary>A gift that is worth taking for somebody who has got as far as the player, in levels and in the story.</summary>
    /// <param name="value">What a player without a level gets.</param>
    public float GetGiftScaleValue(float value) => economy.Value.GetGiftScaleValue(value);

    /// <summary>What a task of the day pays to somebody who has got as far as the player.</summary>
    /// <param name="value">What a player without a level gets.</param>
    public float GetTaskScaleValue(float value) => economy.Value.GetTaskScaleValue(value);
}
