namespace Quenvell.Data;

public sealed class AssetsSO : IConfigurationAsset
{
    /// <summary>Name of the icon for each kind that isn't a resource.</summary>
    public Dictionary<AssetTypeEnum, string> Assets { get; set; } = [];
}
