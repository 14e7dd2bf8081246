namespace Quenvell.Data;

/// <summary>Pictures by kind.</summary>
public sealed class AssetsSO : IConfigurationAsset
{
    /// <summary>The sign or coloured icon of each kind that is no resource.</summary>
    public Dictionary<AssetTypeEnum, string> Assets { get; set; } = [];
}
