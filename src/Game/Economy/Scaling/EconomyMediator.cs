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

    /// <summary>How many times as much gifts bring as at the level before.</summary>
    public float GetGiftGrowth() => economy.Value.GetGiftGrowth();

    /// <summary>How many times as much as other gifts the tasks of the day bring by now.</summary>
    public float GetTaskFactor() => economy.Value.GetTaskFactor();
}
