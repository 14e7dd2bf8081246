namespace Quenvell.Data;

/// <summary>Where documents are kept that belong outside the game.</summary>
public sealed class CloudDocumentsSO : IConfigurationAsset
{
    /// <summary>A whole path, or a folder in the player's settings.</summary>
    public string Folder { get; set; } = "documents";
}
