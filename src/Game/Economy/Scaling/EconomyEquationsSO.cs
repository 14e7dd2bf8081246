namespace Quenvell.Data;

/// <summary>How prices and rewards grow with the player's progress.</summary>
public sealed class EconomyEquationsSO : IConfigurationAsset
{
    /// <summary>Prices of new gravitons and cosmic strings.</summary>
    public AutomationEconomyScaleEquationSO AutomationScaleEconomyEquation { get; set; } = new();

    /// <summary>Prices of upgrades for gravitons and fields.</summary>
    public BasicEconomyScaleEquationSO BasicScaleEconomyEquation { get; set; } = new();

    /// <summary>Rewards, by the player's level.</summary>
    public LevelEconomyScaleEquationSO LevelScaleEconomyEquation { get; set; } = new();
}
