namespace Quenvell.Data;

/// <summary>How the game is saved.</summary>
public sealed class SaveManagerConfigurationSO : IConfigurationAsset
{
    /// <summary>Seconds of unpaused play between two ordinary saves.</summary>
    public float SaveIntervalSeconds { get; set; } = 10;

    /// <summary>The extension of the save files.</summary>
    public string FileFormat { get; set; } = "dat";

    /// <summary>Packs the save files.</summary>
    public bool IsCompressed { get; set; }
}
