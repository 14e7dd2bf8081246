namespace Quenvell.Data;

/// <summary>A tip on the loading screen.</summary>
public sealed class LoadingScreenTipSO : IConfigurationAsset
{
    /// <summary>What the player reads.</summary>
    public string Tip { get; set; } = "";
}
