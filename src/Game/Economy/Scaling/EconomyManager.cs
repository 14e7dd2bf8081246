namespace Quenvell.Game;

/// <summary>Scales prices with the distance from the start, and rewards with the player's progress.</summary>
public sealed class EconomyManager(EconomyEquationsSO equations, ExperienceManager experience, QuestMediator quests)
{
    private int ClaimedQuests => quests.GetQuests().Count(static quest => quest.Claimed);

    public float GetAutomationScaleValue(float value, float radius) => equations.AutomationScaleEconomyEquation.ScaleValue(value, radius);

    public float GetBasicScaleValue(float value, float radius) => equations.BasicScaleEconomyEquation.ScaleValue(value, radius);

    public float GetLevelScaleValue(float value) => equations.LevelScaleEconomyEquation.ScaleValue(value, experience.CurrentPlayerLevel);

    public float GetGiftScaleValue(float value) => equations.LevelScaleEconomyEquation.ScaleGift(value, experience.CurrentPlayerLevel, ClaimedQuests);

    public float GetDailyScaleValue(float value) => equations.LevelScaleEconomyEquation.ScaleDaily(value, experience.CurrentPlayerLevel, ClaimedQuests);
}
