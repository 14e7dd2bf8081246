namespace Quenvell.Data;

/// <summary>How prices and rewards grow with the player's progress.</summary>
public sealed class EconomyEquationsSO : IConfigurationAsset
{
    /// <summary>For new gravitons and cosmic strings.</summary>
    public AutomationEconomyScaleEquationSO AutomationScaleEconomyEquation { get; set; } = new();

    /// <summary>For upgrades of gravitons and fields.</summary>
    public BasicEconomyScaleEquationSO BasicScaleEconomyEquation { get; set; } = new();

    /// <summary>For rewards.</summary>
    public LevelEconomyScaleEquationSO LevelScaleEconomyEquation { get; set; } = new();
}
