namespace Quenvell.Data;

/// <summary>Where documents are stored that don't belong to the game's own files.</summary>
public sealed class CloudDocumentsSO : IConfigurationAsset
{
    /// <summary>An absolute path, or one relative to the player's settings folder.</summary>
    public string Folder { get; set; } = "documents";
}
