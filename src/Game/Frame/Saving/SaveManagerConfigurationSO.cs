namespace Quenvell.Data;

public sealed class SaveManagerConfigurationSO : IConfigurationAsset
{
    /// <summary>Seconds between two regular saves. Pauses don't count.</summary>
    public float SaveIntervalSeconds { get; set; } = 10;

    /// <summary>Extension of the save files, without a dot.</summary>
    public string FileFormat { get; set; } = "dat";

    public bool IsCompressed { get; set; }
}
