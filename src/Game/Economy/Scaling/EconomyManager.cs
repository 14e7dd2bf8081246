namespace Quenvell.Game;

/// <summary>Scales prices with the distance from the start, and rewards with the player's progress.</summary>
public sealed class EconomyManager(EconomyEquationsSO equations, ExperienceManager experience)
{
    public float GetAutomationScaleValue(float value, float radius) => equations.AutomationScaleEconomyEquation.ScaleValue(value, radius);

    public float GetBasicScaleValue(float value, float radius) => equations.BasicScaleEconomyEquation.ScaleValue(value, radius);

    public float GetLevelScaleValue(float value) => equations.LevelScaleEconomyEquation.ScaleValue(value, experience.CurrentPlayerLevel);
}
