namespace Quenvell.Data;

/// <summary>Pictures and templates by kind.</summary>
public sealed class AssetsSO : IConfigurationAsset
{
    /// <summary>The file of each kind.</summary>
    public Dictionary<AssetTypeEnum, string> Assets { get; set; } = [];

    /// <summary>The template of each piece of equipment.</summary>
    public Dictionary<EquipmentTypeEnum, string> Equipment { get; set; } = [];
}
