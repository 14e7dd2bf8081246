namespace Quenvell.Game;

/// <summary>Lets prices grow with the distance and rewards with the player's level.</summary>
public sealed class EconomyManager
{
    public EconomyManager(EconomyEquationsSO equations, EconomyMediator economyMediator, ExperienceManager experienceManager)
    {
        economyMediator.AutomationScaleValueRequested = equations.AutomationScaleEconomyEquation.ScaleValue;
        economyMediator.BasicScaleValueRequested = equations.BasicScaleEconomyEquation.ScaleValue;
        economyMediator.LevelScaleValueRequested = value => equations.LevelScaleEconomyEquation.ScaleValue(value, experienceManager.CurrentPlayerLevel);
    }
}
