namespace Quenvell.Data;

/// <summary>The steps of the slider for the number of portions.</summary>
public sealed class ProductionSliderValuesSO : IConfigurationAsset
{
    /// <summary>Numbers of portions. 0 stands for as many as the player can pay for.</summary>
    public int[] ProductionSliderValues { get; set; } = [];
}
