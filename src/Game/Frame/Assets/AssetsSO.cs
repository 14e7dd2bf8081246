namespace Quenvell.Data;

/// <summary>Pictures and templates by kind.</summary>
public sealed class AssetsSO : IConfigurationAsset
{
    /// <summary>The sign or coloured icon of each kind that is no resource.</summary>
    public Dictionary<AssetTypeEnum, string> Assets { get; set; } = [];

    /// <summary>The template of each piece of equipment.</summary>
    public Dictionary<EquipmentTypeEnum, string> Equipment { get; set; } = [];
}
