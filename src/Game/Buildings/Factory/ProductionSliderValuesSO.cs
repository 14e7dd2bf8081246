namespace Quenvell.Data;

/// <summary>How much of a recipe the steps of the slider make.</summary>
public sealed class ProductionSliderValuesSO : IConfigurationAsset
{
    /// <summary>Portions; 0 makes as many as the player can pay.</summary>
    public int[] ProductionSliderValues { get; set; } = [];
}
